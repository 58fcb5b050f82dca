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

/** Joins the texts that are not empty: "Mon - Tue", or only "Mon" if there is no end yet. */
export const joinWords = (words: Word[], between = ' - ') => words.filter(Boolean).join(between);
