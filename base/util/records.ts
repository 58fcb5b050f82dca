/** True for falsy values, and for objects and lists without entries. */
export function isEmpty(value: unknown) {
  if (!value) return true;
  if (Array.isArray(value)) return value.length === 0;
  // Dates, maps and functions have another prototype, so they count as filled even without keys.
  return Object.getPrototypeOf(value) === Object.prototype && Object.keys(value).length === 0;
}

/**
 * Drops only null and undefined. 0, "" and false stay, and the given record does not change.
 */
export function filterNonNull<Fields extends object>(record: Fields) {
  const given = Object.entries(record).filter(([, value]) => value != null);
  return Object.fromEntries(given) as { [Name in keyof Fields]: NonNullable<Fields[Name]> };
}

export function filteredObject<Fields extends object>(record: Fields, keys: string[]) {
  const kept = Object.entries(record).filter(([key]) => keys.includes(key));
  return Object.fromEntries(kept) as Partial<Fields>;
}

export function actionFactory<Type extends string, Payload extends object>(
  type: Type,
  fields: Payload,
  retry = false,
) {
  // The fields come last, so a `retry` or `type` among them replaces the argument.
  return { type, retry, ...fields };
}
