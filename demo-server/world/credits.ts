/** What the app's first screen promises to newcomers, in credits of a rupee each. */
export const signUpCredits = 1500;
