import { startNetworkLogging as start } from 'react-native-network-logger';

/**
 * Logs requests for testers. Leaves out requests that may contain passwords, payment links or the
 * guest's contacts.
 */
export const startNetworkLogging = () =>
  start({ ignoredPatterns: [/payment|booking|otp|contact/i] });
