/** Returns an object in which every key has its own name as the value. */
export function named<Name extends string>(...names: Name[]) {
  return Object.fromEntries(names.map((name) => [name, name])) as { readonly [Key in Name]: Key };
}
