export { Strings } from '../strings/consumer';
export { getThemeColor } from '../theme/scheme';

const decimalsOrThousands = /(\d\.\d+)|\B(?=(?:\d{3})+(?!\d))/g;

/** Adds commas to a number, or to the numbers in a label: "Pay 12,500". Decimals get no commas. */
function convertPriceToLocaleString<Given extends string | number | null | undefined>(
  amount: Given,
): string | Given {
  if (!amount) return amount;
  return String(amount).replace(decimalsOrThousands, (_, decimals?: string) => decimals ?? ',');
}

export const ConsumerUtils = { convertPriceToLocaleString };
