type Fields = Record<string, unknown>;

/**
 * True for missing values, blank texts, and lists and objects without entries, but not for 0 and
 * false.
 */
export function isEmpty(value: unknown): boolean {
  if (typeof value === 'string') return value.trim() === '';
  return value == null || (typeof value === 'object' && Object.keys(value).length === 0);
}

/**
 * Returns `source[key]`. If `key` is a list, follows its keys from object to object. Returns
 * `fallback` if `source` is falsy, or if the value at the end of the list is falsy. For a single
 * key, a falsy value is returned unchanged.
 */
export function getDataFromKey(
  source: unknown,
  key?: string | (number | string)[],
  fallback?: unknown,
): unknown {
  if (!source) return fallback;
  if (!key || key.length === 0) return source;
  if (typeof key === 'string') return (source as Fields)[key];
  return key.reduce<unknown>((value, step) => value && (value as Fields)[step], source) || fallback;
}

/** Deletes the keys from the record itself, and from all objects inside the record. */
export function removeEmptyKeys<Given extends object | null | undefined>(record: Given): Given {
  const fields = (record ?? {}) as Fields;
  for (const [key, value] of Object.entries(fields)) {
    if (isEmpty(value)) delete fields[key];
    else if (typeof value === 'object') removeEmptyKeys(value);
  }
  return record;
}

/** Deletes the keys from the record itself. */
export function removeFalsyKeys(record: object) {
  const fields = record as Fields;
  for (const key of Object.keys(fields)) {
    if (!fields[key]) delete fields[key];
  }
}

export function areArraysSameWithValue(first?: unknown[] | null, second?: unknown[] | null) {
  if (!first?.length || first.length !== second?.length) return false;
  return first.every((value, index) => value === second[index]);
}

/** Each number and how often it occurs, the smallest number first. */
export function countOccurrences(numbers: number[]): [value: number, count: number][] {
  const counts = new Map<number, number>();
  for (const number of numbers) counts.set(number, (counts.get(number) ?? 0) + 1);
  return [...counts].sort(([first], [second]) => first - second);
}

export function checkAndConvertToFloat(value?: number | string | null) {
  return value ? parseFloat(String(value)) : 0;
}
