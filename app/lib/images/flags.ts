import * as drawings from 'country-flag-icons/string/3x2';

const byCode = { ...drawings };

/** The flag of a country, by its code of two letters. Phones read drawings in this form only. */
export const flagOf = (code: keyof typeof byCode) => ({
  uri: `data:image/svg+xml;base64,${btoa(byCode[code])}`,
});
