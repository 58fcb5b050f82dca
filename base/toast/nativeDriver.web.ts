/** Browsers have no native driver, and React Native warns if it is requested. */
export const nativeDriver = false;
