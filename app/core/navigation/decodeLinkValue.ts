/**
 * Decodes a value of a link, because guests read the value and requests encode it again. If the
 * encoding is broken, the function returns the value unchanged.
 */
export function decodeLinkValue<Value extends string | undefined>(value: Value): Value | string {
  try {
    return value && decodeURIComponent(value.replaceAll('+', ' '));
  } catch {
    return value;
  }
}
