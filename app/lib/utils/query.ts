type Parameters = Record<string, unknown>;

/**
 * Removes the empty keys from the record and returns the other keys as a query. Joins lists with
 * commas. Callers must encode every text from outside, because this function does not encode.
 */
export function objectToQueryString(record?: Parameters | null, withLeadingAmpersand = false) {
  if (!record) return '';
  // Records from the store are frozen, so copy them.
  const parameters = Object.isFrozen(record) ? { ...record } : record;
  for (const [key, value] of Object.entries(parameters)) {
    if (value == null || value === '' || (Array.isArray(value) && value.length === 0)) {
      delete parameters[key];
    }
  }
  const query = Object.entries(parameters).map(([key, value]) => `${key}=${value}`);
  return (withLeadingAmpersand ? '&' : '') + query.join('&');
}

export function generateURL(base: string, parameters?: Parameters | null) {
  return [base, objectToQueryString(parameters)].filter(Boolean).join('?');
}

/**
 * Encodes characters that would end a value. Does not encode the commas between the entries of a
 * list.
 */
export function encodeValues(parameters: Parameters): Parameters {
  return Object.fromEntries(Object.entries(parameters).map(([key, value]) => [key, encode(value)]));
}

/** Adds a query to an address, and encodes its values. */
export const withQuery = (base: string, parameters: Parameters) =>
  generateURL(base, encodeValues(parameters));

function encode(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(encode);
  return typeof value === 'string' ? encodeURIComponent(value) : value;
}

/** Returns the keys and values without decoding them. */
export function queryStringToObject(address: string): Record<string, string | undefined> {
  const pieces = address.split('?')[1]?.split('&').filter(Boolean) ?? [];
  return Object.fromEntries(pieces.map((piece) => piece.split('=')));
}

export function pathFromQueryString(address: string) {
  return address.replace(/\?.*/s, '');
}

/** Throws if a key is not encoded properly. */
export function decodeUrlObjectKey<Value>(record: Record<string, Value>): Record<string, Value> {
  return Object.fromEntries(
    Object.entries(record).map(([key, value]) => [decodeURIComponent(key), value]),
  );
}
