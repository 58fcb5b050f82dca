/** Does nothing: on phones the fonts are part of the app, see `app.config.ts`. */
export function loadFonts() {}
