/** In a file of its own, so that a component with an amount does not load all texts. */
export const rupee = '₹';
