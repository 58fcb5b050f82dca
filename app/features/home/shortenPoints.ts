const units: [from: number, name: string][] = [
  [1_000_000, 'M'],
  [1_000, 'K'],
];

/** A number of points in short: 1250 is "1.2K". More is never shown than there is. */
export function shortenPoints(points: number) {
  const unit = units.find(([from]) => points >= from);
  if (!unit) return String(points);
  const [size, name] = unit;
  return `${Math.floor(points / (size / 10)) / 10}${name}`;
}
