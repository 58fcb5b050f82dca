/** Phones keep the card moving while the script is busy. */
export const nativeDriver = true;
