/** Phones animate shifts and fades apart from the script, which may be busy. */
export const nativeDriver = true;
