/** True for nothing, false, 0, an empty text, an empty list and a plain record without keys. */
export function isEmpty(value: unknown): boolean {
  if (!value) return true;
  if (Array.isArray(value)) return value.length === 0;
  return Object.getPrototypeOf(value) === Object.prototype && Object.keys(value).length === 0;
}

type Key = string | number;

/**
 * What a record holds under a key, or under a path of keys. The fallback stands in where a path
 * meets something empty, not for a single key.
 */
export function getDataFromKey(record: unknown, keys: Key | Key[], fallback?: unknown): unknown {
  if (isEmpty(record)) return fallback;
  if (isEmpty(keys)) return record;
  if (!Array.isArray(keys)) return field(record, keys);
  return keys.reduce((value, key) => value && field(value, key), record) || fallback;
}

const field = (record: unknown, key: Key) => (record as Record<Key, unknown>)[key];
