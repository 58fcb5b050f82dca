/** Needed in browsers only: phones read a dialog from its start. */
export function DialogName(_: { name?: string }) {
  return null;
}
