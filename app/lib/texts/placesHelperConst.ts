export const PLACES_HELPER_CONST = {
  COUNTRY_INITIALS: 'IN',
  THRESHOLD_ERROR: 'threshold_error',
  /** How long suggestions are kept, in milliseconds. */
  MAX_PERSISTENT_TIME: 20 * 60 * 1000,
};
