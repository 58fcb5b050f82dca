/** True for null, undefined, false, 0, "", an empty list and a plain object without keys. */
export function isEmpty(value: unknown): boolean {
  if (!value) return true;
  if (Array.isArray(value)) return value.length === 0;
  return Object.getPrototypeOf(value) === Object.prototype && Object.keys(value).length === 0;
}

type Key = string | number;

/**
 * Returns the value at a key or at a path of keys. Returns `fallback` if the record is empty. With
 * a path it also returns `fallback` if the value is falsy.
 */
export function getDataFromKey(record: unknown, keys: Key | Key[], fallback?: unknown): unknown {
  if (isEmpty(record)) return fallback;
  if (isEmpty(keys)) return record;
  if (!Array.isArray(keys)) return field(record, keys);
  return keys.reduce((value, key) => value && field(value, key), record) || fallback;
}

const field = (record: unknown, key: Key) => (record as Record<Key, unknown>)[key];

/**
 * Returns the entries of a list without null and undefined. Returns an empty list if the server
 * sent no list.
 */
export function entriesOf<Entry>(list: readonly Entry[] | null | undefined): NonNullable<Entry>[] {
  return Array.isArray(list) ? list.filter((entry) => entry != null) : [];
}

/**
 * Returns a string or a number as text. Returns "" for any other value, because rendering an object
 * would crash.
 */
export function wordsOf(value: unknown): string {
  return typeof value === 'string' || typeof value === 'number' ? String(value) : '';
}
