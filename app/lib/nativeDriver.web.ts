/** A browser has no such driver, and warns when one is asked for. */
export const nativeDriver = false;
