/** Phones have no such key. */
export const useEscape: (onEscape: () => void) => void = () => {};
