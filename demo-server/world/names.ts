/** The form of a name in page addresses: "Tarvilo Amrai House" becomes "tarvilo-amrai-house". */
export function slug(name: string): string {
  return name
    .toLowerCase()
    .replace(/[^a-z0-9]+/g, '-')
    .replace(/^-|-$/g, '');
}

/** People and links write a place as its name or as its slug. */
export function sameName(one: string, other: string): boolean {
  return slug(one) === slug(other);
}
