/** Returns an object in which each value is the same text as its key. */
export function named<Name extends string>(...names: Name[]) {
  return Object.fromEntries(names.map((name) => [name, name])) as { readonly [Key in Name]: Key };
}
