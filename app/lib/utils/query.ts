type Parameters = Record<string, unknown>;

/**
 * Takes the empty keys out of the record, then writes it as a query. Lists are joined with commas.
 * Encodes nothing: callers do, for every text that comes from outside.
 */
export function objectToQueryString(record?: Parameters | null, withLeadingAmpersand = false) {
  if (!record) return '';
  // Records that went through the store are frozen.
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

/** For texts that hold signs which would end a value. The commas of a list stay. */
export function encodeValues(parameters: Parameters): Parameters {
  return Object.fromEntries(Object.entries(parameters).map(([key, value]) => [key, encode(value)]));
}

/** An address with a query that may hold any text. */
export const withQuery = (base: string, parameters: Parameters) =>
  generateURL(base, encodeValues(parameters));

function encode(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(encode);
  return typeof value === 'string' ? encodeURIComponent(value) : value;
}

/** Decodes nothing. */
export function queryStringToObject(address: string): Record<string, string | undefined> {
  const pieces = address.split('?')[1]?.split('&').filter(Boolean) ?? [];
  return Object.fromEntries(pieces.map((piece) => piece.split('=')));
}

export function pathFromQueryString(address: string) {
  return address.replace(/\?.*/s, '');
}

/** Throws where a key is not properly encoded. */
export function decodeUrlObjectKey<Value>(record: Record<string, Value>): Record<string, Value> {
  return Object.fromEntries(
    Object.entries(record).map(([key, value]) => [decodeURIComponent(key), value]),
  );
}
