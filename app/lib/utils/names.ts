/** The first word, and all others with one blank between them. */
export function splitFullName(fullName: string) {
  const [firstName = '', ...others] = fullName.trim().split(/\s+/);
  return { firstName, lastName: others.join(' ') };
}

/** Keeps the blanks inside a name as they were typed. */
export function extractFirstAndLastName(fullName?: string | null) {
  const [firstName = '', ...others] = (fullName ?? '').trim().split(' ');
  return { firstName, lastName: others.join(' ') };
}

/** Some people have one name only. */
export const joinNames = (...names: (string | null | undefined)[]) =>
  names.filter(Boolean).join(' ');
