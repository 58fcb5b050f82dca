/** Guests read these values, and requests encode them anew. One with broken encoding stays as it is. */
export function decodeLinkValue<Value extends string | undefined>(value: Value): Value | string {
  try {
    return value && decodeURIComponent(value.replaceAll('+', ' '));
  } catch {
    return value;
  }
}
