/** Phones carry the font files inside the app, see `app.config.ts`. */
export function loadFonts() {}
