/**
 * A name as it appears in URLs: "Tarvilo Amrai House" becomes "tarvilo-amrai-house". Keeps the
 * letters of all scripts, because otherwise all names in Hindi would be the same.
 */
export function slug(name: string): string {
  return name
    .toLowerCase()
    .replace(/[^\p{L}\p{M}\p{N}]+/gu, '-')
    .replace(/^-|-$/g, '');
}

/**
 * Guests type the name of a place, but links may contain its slug. So this function treats them as
 * equal.
 */
export function sameName(one: string, other: string): boolean {
  return slug(one) === slug(other);
}

/** True if any word of the name starts with the typed text. */
export function isFoundBy(typed: string, name: string): boolean {
  const beginning = slug(typed);
  return beginning !== '' && `-${slug(name)}`.includes(`-${beginning}`);
}
