export function getPluralText(
  count: number | null | undefined,
  word: string,
  upperCase = false,
  withCount = false,
): string {
  if (!word) return '';
  const ending = count && count > 1 ? (upperCase ? 'S' : 's') : '';
  return `${withCount ? `${count} ` : ''}${word}${ending}`;
}

export function getFirstAlphabetCapitalString(text: string): string {
  return text.charAt(0).toUpperCase() + text.slice(1);
}

type Word = string | number | false | null | undefined;

/** What is known of several texts, such as "Mon - Tue", or "Mon" as long as the end is open. */
export const joinWords = (words: Word[], between = ' - ') => words.filter(Boolean).join(between);
