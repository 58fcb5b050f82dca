/**
 * The form of a name in page addresses: "Tarvilo Amrai House" becomes "tarvilo-amrai-house". Letters
 * of every script stay, or all that is written in Hindi would be the same name.
 */
export function slug(name: string): string {
  return name
    .toLowerCase()
    .replace(/[^\p{L}\p{M}\p{N}]+/gu, '-')
    .replace(/^-|-$/g, '');
}

/** People and links write a place as its name or as its slug. */
export function sameName(one: string, other: string): boolean {
  return slug(one) === slug(other);
}

/** Whether a word of the name begins with what was typed: any may be the one that is remembered. */
export function isFoundBy(typed: string, name: string): boolean {
  const beginning = slug(typed);
  return beginning !== '' && `-${slug(name)}`.includes(`-${beginning}`);
}
