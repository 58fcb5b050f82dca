/** Each file contains all weights. */
const roboto = {
  latin: require('@fontsource-variable/roboto/files/roboto-latin-wght-normal.woff2'),
  further: require('@fontsource-variable/roboto/files/roboto-latin-ext-wght-normal.woff2'),
};
const rubik = {
  latin: require('@fontsource-variable/rubik/files/rubik-latin-wght-normal.woff2'),
  further: require('@fontsource-variable/rubik/files/rubik-latin-ext-wght-normal.woff2'),
};

const faces = [
  { family: 'Roboto-Light', files: roboto, weight: '300' },
  { family: 'Roboto-Regular', files: roboto, weight: '400' },
  { family: 'Roboto-Medium', files: roboto, weight: '500' },
  { family: 'Roboto-SemiBold', files: roboto, weight: '600' },
  { family: 'Roboto-Bold', files: roboto, weight: '700' },
  { family: 'Rubik-Regular', files: rubik, weight: '400' },
];

/** Accented letters that Western European languages do not use, and ₹. */
const furtherRange = 'U+0100-024F, U+1E00-1EFF, U+20B9';

/**
 * Registers the fonts. The browser loads a file when a text needs it, and shows another font until
 * then.
 */
export function loadFonts() {
  for (const { family, files, weight } of faces) {
    const looks = { weight, display: 'swap' } as const;
    document.fonts.add(new FontFace(family, `url("${files.latin}")`, looks));
    document.fonts.add(
      new FontFace(family, `url("${files.further}")`, { ...looks, unicodeRange: furtherRange }),
    );
  }
}
