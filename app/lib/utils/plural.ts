export function getPluralText(
  count: number,
  word?: string,
  upperCase = false,
  withCount = false,
): string {
  if (!word) return '';
  const ending = upperCase ? 'S' : 's';
  return `${withCount ? `${count} ` : ''}${word}${count > 1 ? ending : ''}`;
}
