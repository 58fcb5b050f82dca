export function getFirstAlphabetCapitalString(text: string) {
  return text.charAt(0).toUpperCase() + text.slice(1);
}

export function capitalizeString(text: string, separator: string) {
  return text.split(separator).map(getFirstAlphabetCapitalString).join(separator);
}

export function formatValue(count: number | string, unit: string) {
  return `${count} ${unit}${String(count) === '1' ? '' : 's'}`;
}

const decimalsOrThousands = /(\d\.\d+)|\B(?=(?:\d{3})+(?!\d))/g;

/** Commas between thousands. Digits behind a decimal point stay together. */
export function convertPriceToLocaleString<Given extends number | string | null | undefined>(
  price: Given,
): string | Given {
  if (!price) return price;
  return String(price).replace(decimalsOrThousands, (_, decimals?: string) => decimals ?? ',');
}

export function removeHtmlTags(html: string) {
  return html.replace(/<\/?[^>]+(?:>|$)/g, '');
}
