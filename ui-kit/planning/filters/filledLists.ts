/** Returns the lists in `names`, without the lists that are empty. */
export function filledLists<Data, Name extends keyof Data>(
  chosen: Data,
  ...names: Name[]
): Pick<Data, Name> {
  const filled = names.filter((name) => (chosen[name] as unknown[] | undefined)?.length);
  return Object.fromEntries(filled.map((name) => [name, chosen[name]])) as Pick<Data, Name>;
}
