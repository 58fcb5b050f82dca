/** Connects a note with its control. Phones read it as a hint; browsers find it by its id. */
export const describedBy = (id: string, note: unknown) => ({
  accessibilityHint: typeof note === 'string' ? note : undefined,
  'aria-describedby': note ? id : undefined,
});
