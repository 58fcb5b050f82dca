/** Also removes the empty keys from the record itself. Encodes nothing: its callers do. */
export function objectToQueryString(record?: object | null, withLeadingAmpersand = false) {
  if (!record) return '';
  // Records that went through the store are frozen.
  const parameters = (Object.isFrozen(record) ? { ...record } : record) as Record<string, unknown>;
  for (const key of Object.keys(parameters)) {
    if (parameters[key] == null) delete parameters[key];
  }
  const query = Object.entries(parameters).map(([key, value]) => `${key}=${value}`);
  return (withLeadingAmpersand ? '&' : '') + query.join('&');
}

/** Decodes nothing. Parameters without a value are left out. */
export function queryStringToObject(address: string): Record<string, string> {
  const [, query = ''] = address.split('?');
  const pairs = query.split('&').map((pair) => pair.split('='));
  return Object.fromEntries(pairs.filter(([name, value]) => name && value));
}
