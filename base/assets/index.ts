/**
 * Maps names to bundled images; the literal path lets the bundler find the file.
 */
export const images = { FLOATING_BUTTON: require('./images/floatingButton.png') };
