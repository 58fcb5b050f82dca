/** Callers must encode the values. This function also removes empty keys from `record` itself. */
export function objectToQueryString(record?: object | null, withLeadingAmpersand = false) {
  if (!record) return '';
  // Records from the store are frozen, so copy them.
  const parameters = (Object.isFrozen(record) ? { ...record } : record) as Record<string, unknown>;
  for (const key of Object.keys(parameters)) {
    if (parameters[key] == null) delete parameters[key];
  }
  const query = Object.entries(parameters).map(([key, value]) => `${key}=${value}`);
  return (withLeadingAmpersand ? '&' : '') + query.join('&');
}

/** Does not decode the values. Leaves out parameters without a value. */
export function queryStringToObject(address: string): Record<string, string> {
  const [, query = ''] = address.split('?');
  const pairs = query.split('&').map((pair) => pair.split('='));
  return Object.fromEntries(pairs.filter(([name, value]) => name && value));
}
