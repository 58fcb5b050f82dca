/**
 * Returns the props that connect a control with its note. Phones read the note as a hint, and
 * browsers find the note by its id.
 */
export const describedBy = (id: string, note: unknown) => ({
  accessibilityHint: typeof note === 'string' ? note : undefined,
  'aria-describedby': note ? id : undefined,
});
