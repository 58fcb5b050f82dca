/** Phones can run animations natively, while the script is busy rendering the calendar. */
export const nativeDriver = true;
