/** This text has its own file, so that a component with an amount does not load all texts. */
export const rupee = '₹';
