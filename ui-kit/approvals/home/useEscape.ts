/** Phones have no Escape key. */
export const useEscape: (onEscape: () => void) => void = () => {};
