/** Phones can animate position and opacity outside the JavaScript thread, which may be busy. */
export const nativeDriver = true;
