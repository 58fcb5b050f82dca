/** Needed in browsers only: on phones, screen readers read a dialog from its start. */
export function DialogName(_: { name?: string }) {
  return null;
}
