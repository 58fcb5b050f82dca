/**
 * Leaves the id as it is, but turns "" into undefined.
 */
export function tID(id?: string): string | undefined {
  return id || undefined;
}
