/**
 * Holds the texts for failed requests and a missing connection. `BaseStrings` exports the group
 * again under the same name.
 */
export const NETWORK_LAYER = {
  PLEASE_TRY_AGAIN: 'Please try again',
  DATA_ERROR: 'Our apologies, the data has errors, please try one more time',
  NETWORK_REQUEST_FAILED: 'Network request failed',
  NETWORK_REQUEST_TIMED_OUT: 'Network request timed out',
  NO_INTERNET_HEADING: 'Not connected to internet',
  NO_INTERNET_SUBHEADING: 'Please connect to data or wifi connection',
  SOMETHING_WENT_WRONG: 'Something went wrong',
};
