/** Browsers have no native driver, and React Native warns if an animation asks for it. */
export const nativeDriver = false;
