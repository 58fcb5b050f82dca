/** Splits off the first word. The other words are separated by single spaces. */
export function splitFullName(fullName: string) {
  const [firstName = '', ...others] = fullName.trim().split(/\s+/);
  return { firstName, lastName: others.join(' ') };
}

/** Keeps the spaces inside a name as they were typed. */
export function extractFirstAndLastName(fullName?: string | null) {
  const [firstName = '', ...others] = (fullName ?? '').trim().split(' ');
  return { firstName, lastName: others.join(' ') };
}

/** Leaves out missing names, because some people have only one name. */
export const joinNames = (...names: (string | null | undefined)[]) =>
  names.filter(Boolean).join(' ');
