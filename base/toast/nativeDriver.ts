/** On phones the animation runs natively, even while the script is busy. */
export const nativeDriver = true;
