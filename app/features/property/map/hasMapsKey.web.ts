/** The map in browsers gets its tiles by URL, without a key. */
export const hasMapsKey = false;
