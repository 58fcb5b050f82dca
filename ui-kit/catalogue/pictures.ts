/** Returns the URL of a picture that the demo server draws, such as "hotel/12/0". */
export const picture = (name: string) => `/pictures/${name}.svg`;
