const units: [from: number, name: string][] = [
  [1_000_000, 'M'],
  [1_000, 'K'],
];

/**
 * Shortens a number of points: 1250 becomes "1.2K". Rounds down, because the guest must not expect
 * more points than they have.
 */
export function shortenPoints(points: number) {
  const unit = units.find(([from]) => points >= from);
  if (!unit) return String(points);
  const [size, name] = unit;
  return `${Math.floor(points / (size / 10)) / 10}${name}`;
}
