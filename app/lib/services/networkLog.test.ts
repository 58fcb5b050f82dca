import { startNetworkLogging as start } from 'react-native-network-logger';
import { Urls } from '../api/urls';
import { startNetworkLogging } from './networkLog';

jest.mock('react-native-network-logger', () => ({ startNetworkLogging: jest.fn() }));

test.each([
  Urls.validateOtp,
  Urls.initializePayment('link'),
  Urls.verifyPayment,
  Urls.getBookingDetails,
  Urls.syncContacts,
])('requests to %s are hidden from testers', (address) => {
  startNetworkLogging();
  const { ignoredPatterns = [] } = jest.mocked(start).mock.lastCall![0]!;
  expect(
    ignoredPatterns.some((pattern) => pattern.test(`POST https://api.example/${address}`)),
  ).toBe(true);
});
