/** Phones animate shifts apart from the script, which is busy drawing the days. */
export const nativeDriver = true;
