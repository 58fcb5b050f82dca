import { startNetworkLogging as start } from 'react-native-network-logger';

/** For testers. Passwords, signatures and links of payments are nobody's to read. */
export const startNetworkLogging = () => start({ ignoredPatterns: [/payment|booking|otp/i] });
