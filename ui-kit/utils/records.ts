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

/** The entries of a list, without gaps. A server's record may hold anything else in its place. */
export function entriesOf<Entry>(list: readonly Entry[] | null | undefined): NonNullable<Entry>[] {
  return Array.isArray(list) ? list.filter((entry) => entry != null) : [];
}

/** What can be drawn as a text; a record in its place would take the whole screen down. */
export function wordsOf(value: unknown): string {
  return typeof value === 'string' || typeof value === 'number' ? String(value) : '';
}
