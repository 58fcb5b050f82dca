/**
 * Decodes a value of a link, because guests read it and requests encode it again. If its encoding
 * is broken, returns it unchanged.
 */
export function decodeLinkValue<Value extends string | undefined>(value: Value): Value | string {
  try {
    return value && decodeURIComponent(value.replaceAll('+', ' '));
  } catch {
    return value;
  }
}
