type Fields = Record<string, unknown>;

/** Absent and false-like values, records without keys and lists without entries. */
export function isEmpty(value: unknown) {
  if (!value) return true;
  if (Array.isArray(value)) return value.length === 0;
  return Object.getPrototypeOf(value) === Object.prototype && Object.keys(value).length === 0;
}

export function filterNonNull<Value>(record: Record<string, Value>) {
  return Object.fromEntries(
    Object.entries(record).filter(
      (entry): entry is [string, NonNullable<Value>] => entry[1] != null,
    ),
  );
}

export function filteredObject<Value>(record: Record<string, Value>, keys: string[]) {
  return Object.fromEntries(Object.entries(record).filter(([key]) => keys.includes(key)));
}

export function actionFactory<Type extends string, Payload extends Fields>(
  type: Type,
  fields: Payload,
  retry = false,
) {
  return { type, retry, ...fields };
}
