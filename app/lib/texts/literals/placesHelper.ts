export const PLACES_HELPER = {
  ERROR: 'error',
  COUNTRY_IN: 'IN',
  THRESHOLD_ERROR: 'threshold_error',
  NETWORK_ERROR: 'network_error',
  MAX_PERSISTENT_TIME: 1200000,
};
