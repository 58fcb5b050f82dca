/** Needed in browsers only: phones can dial. */
export const CallSheet = () => null;
