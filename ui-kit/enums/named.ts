/** A table whose values are its keys. */
export function named<Name extends string>(...names: Name[]) {
  return Object.fromEntries(names.map((name) => [name, name])) as { readonly [Key in Name]: Key };
}
