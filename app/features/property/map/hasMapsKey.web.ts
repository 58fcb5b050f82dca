/** The map of browsers takes tiles from anywhere, and no key. */
export const hasMapsKey = false;
