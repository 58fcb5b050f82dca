import { readPackageFile } from '../package-file';

const font = readPackageFile(
  '@fontsource-variable/roboto/files/roboto-latin-wght-normal.woff2',
).toString('base64');

/**
 * Gives every page the font and the colours of the app. The styles contain the font, so that a page
 * also looks right while the server refuses other requests.
 */
export const pageStyles = `
@font-face { font-family: Roboto; font-weight: 100 900; src: url(data:font/woff2;base64,${font}) }
body { font: 16px/1.5 Roboto, sans-serif; max-width: 42rem; margin: 1.5rem auto; padding: 0 1rem; color: #20264a }
h1 { font-size: 1.5rem }
h2 { font-size: 1.1rem; margin: 2rem 0 0.5rem }
p { margin: 0.5rem 0 }
a { color: #379aff; text-decoration: none }
`;
