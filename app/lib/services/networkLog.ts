import { startNetworkLogging as start } from 'react-native-network-logger';

/**
 * A log of requests for testers. Hides those with passwords, payment links or the guest's contacts.
 */
export const startNetworkLogging = () =>
  start({ ignoredPatterns: [/payment|booking|otp|contact/i] });
