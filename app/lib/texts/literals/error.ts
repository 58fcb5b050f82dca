export const ERROR = {
  EMPTY_NAME_ERROR: 'Enter your full name (e.g. Arin Velto)',
  EMPTY_EMAIL_ERROR: 'Enter a valid email address',
  INVALID_EMAIL_ERROR: 'Please enter valid email',
  FULL_NAME_ERROR: 'Enter full name (e.g. Elio Marsk)',
  INVALID_MOBILE_NUMBER: 'Please enter valid mobile number',
  INVALID_CHARACTER_ERROR: 'Please enter valid characters in your name',
};
