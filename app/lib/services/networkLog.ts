import { startNetworkLogging as start } from 'react-native-network-logger';

/** For testers. Passwords, payment links and the numbers of a guest's friends are nobody's to read. */
export const startNetworkLogging = () =>
  start({ ignoredPatterns: [/payment|booking|otp|contact/i] });
