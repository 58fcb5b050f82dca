/** Formats rupees with Indian groups of digits. Returns a value that is not numeric unchanged. */
export function formattedPrice(
  value: number | string | null | undefined,
  maximumFractionDigits = 0,
  roundUp = true,
) {
  const price = roundUp ? Math.ceil(Number(value)) : Number(value);
  if (value === null || Number.isNaN(price)) return value;

  const digits = Number.isInteger(price)
    ? { maximumFractionDigits: 0 }
    : { minimumFractionDigits: 2, maximumFractionDigits: Math.max(2, maximumFractionDigits) };
  return `₹${price.toLocaleString('en-IN', digits)}`;
}
