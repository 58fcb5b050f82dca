/** Browsers have no such driver and warn when one is asked for. */
export const nativeDriver = false;
