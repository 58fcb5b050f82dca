/**
 * With the native driver, animations of position and opacity stay smooth on phones while JavaScript
 * is busy.
 */
export const nativeDriver = true;
