/** Does nothing, because phones have no Escape key. */
export const useEscape: (onEscape: () => void) => void = () => {};
