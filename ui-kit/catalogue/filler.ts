/** Letters without a space, for a text that is too long for its place. */
export const filler = (length: number) =>
  'qwhfkzmbrtplsdgvnxjcyaeoiu'.repeat(Math.ceil(length / 26)).slice(0, length);
