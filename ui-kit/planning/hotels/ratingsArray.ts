/** Returns how far each of the five bars of a rating is filled: for 3.5, three and a half bars. */
export function ratingsArray(rating: number): string[] {
  const hundredfold = rating * 100;
  const full = Math.trunc(hundredfold / 100);
  const bars = Array<string>(full).fill('100%');
  if (full < 5) bars.push(`${hundredfold % 100}%`);
  while (bars.length < 5) bars.push('0%');
  return bars;
}
