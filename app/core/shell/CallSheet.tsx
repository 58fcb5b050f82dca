/** Phones dial by themselves. */
export const CallSheet = () => null;
