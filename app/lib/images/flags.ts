import * as drawings from 'country-flag-icons/string/3x2';

const byCode = { ...drawings };

/**
 * The flag of a country, by its two-letter code. The picture is in base64, because phones cannot
 * read other data URIs.
 */
export const flagOf = (code: keyof typeof byCode) => ({
  uri: `data:image/svg+xml;base64,${btoa(byCode[code])}`,
});
