/** Browsers have no native driver, and React Native warns if we ask for it. */
export const nativeDriver = false;
