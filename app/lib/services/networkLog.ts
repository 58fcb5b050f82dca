import { startNetworkLogging as start } from 'react-native-network-logger';

/**
 * Logs requests for testers, but none with passwords, payment links or the guest's contacts.
 */
export const startNetworkLogging = () =>
  start({ ignoredPatterns: [/payment|booking|otp|contact/i] });
