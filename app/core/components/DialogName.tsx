/**
 * Only browsers need a name for a dialog. On phones, screen readers read a dialog from its start.
 */
export function DialogName(_: { name?: string }) {
  return null;
}
