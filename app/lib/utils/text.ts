import { ConsumerUtils } from '@tarvilo/ui-kit';

export function getFirstAlphabetCapitalString(text: string) {
  return text.charAt(0).toUpperCase() + text.slice(1);
}

export function capitalizeString(text: string, separator: string) {
  return text.split(separator).map(getFirstAlphabetCapitalString).join(separator);
}

export function formatValue(count: number | string, unit: string) {
  return `${count} ${unit}${String(count) === '1' ? '' : 's'}`;
}

export const { convertPriceToLocaleString } = ConsumerUtils;

export function removeHtmlTags(html: string) {
  return html.replace(/<\/?[^>]+(?:>|$)/g, '');
}
