/**
 * Returns a long word without spaces. It shows how a component handles a text that does not fit.
 */
export const filler = (length: number) =>
  'qwhfkzmbrtplsdgvnxjcyaeoiu'.repeat(Math.ceil(length / 26)).slice(0, length);
