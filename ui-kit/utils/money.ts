import { rupee } from '../strings/common';

type Amount = number | string | null | undefined;

/** Matches the minus of an amount that is rounded to zero, such as -0.2 without decimals. */
const minusBeforeNothing = /^-(?=[0.]+$)/;

/**
 * Formats an amount in rupees with Indian groups of digits: "₹12,34,567". A text that is no number
 * is returned unchanged.
 */
export function formattedPrice<Given extends Amount>(
  amount: Given,
  maximumFractionDigits = 0,
  roundUp = true,
  withSymbol = true,
): string | Given {
  const exact = Number(amount);
  if (!Number.isFinite(exact)) return amount;
  const value = roundUp ? Math.ceil(exact) : exact;
  const minimumFractionDigits = Number.isInteger(value) ? 0 : Math.min(2, maximumFractionDigits);
  const digits = getFormat(minimumFractionDigits, maximumFractionDigits)
    .format(value)
    .replace(minusBeforeNothing, '');
  return withSymbol ? `${rupee}${digits}` : digits;
}

const formats = new Map<string, Intl.NumberFormat>();

/**
 * Creates each format only once, because creating a format takes longer than rendering a text.
 * Lists show many amounts.
 */
function getFormat(minimumFractionDigits: number, maximumFractionDigits: number) {
  const key = `${minimumFractionDigits}-${maximumFractionDigits}`;
  const format =
    formats.get(key) ??
    new Intl.NumberFormat('en-IN', { minimumFractionDigits, maximumFractionDigits });
  formats.set(key, format);
  return format;
}

const crore = { size: 10_000_000, suffix: 'Cr', significantDigits: 9 };
const lakh = { size: 100_000, suffix: 'L', significantDigits: 7 };
const thousand = { size: 1_000, suffix: 'K', significantDigits: 5 };

function unitOf(value: number) {
  if (value > crore.size) return crore;
  if (value > lakh.size) return lakh;
  return value >= thousand.size ? thousand : undefined;
}

/** Shortens an amount: "₹1.5K". Further decimals are cut off, not rounded. */
export function getRepString<Given extends Amount>(amount: Given): string | Given {
  if (amount == null) return '';
  const unit = unitOf(Number(amount));
  if (!unit) return formattedPrice(amount, 1);
  const quotient = (Number(amount) / unit.size).toPrecision(unit.significantDigits);
  const [whole, decimals = '0'] = quotient.split('.');
  return `${rupee}${whole}.${decimals.charAt(0)}${unit.suffix}`;
}
