export const PLACES_HELPER_CONST = {
  ERROR: 'error',
  COUNTRY_INITIALS: 'IN',
  NETWORK_ERROR: 'network_error',
  THRESHOLD_ERROR: 'threshold_error',
  /** How long suggestions are kept, in milliseconds. */
  MAX_PERSISTENT_TIME: 20 * 60 * 1000,
};
