/*
 * Checks what reaches Firebase when the app logs an event, with both Firebase modules replaced by
 * mocks. AnalyticsLayer and the service lookup are the real code, so the tests cover the path from
 * a method call to logEvent. One test covers the separate in-memory list of events.
 */
import { getAnalytics } from '@react-native-firebase/analytics';
import { getApps } from '@react-native-firebase/app';
import { AnalyticsEventsStack } from './AnalyticsEventsStack';
import { AnalyticsLayer } from './AnalyticsLayer';

jest.mock('@react-native-firebase/app', () => ({ getApps: jest.fn(() => ['default']) }));
// Creates the service once, outside getAnalytics, so the logEvent read below is the same function
// that AnalyticsLayer calls.
jest.mock('@react-native-firebase/analytics', () => {
  const service = { logEvent: jest.fn(async () => {}) };
  return { getAnalytics: jest.fn(() => service) };
});

const logEvent = jest.mocked(getAnalytics().logEvent);

// Clears the recorded calls but keeps the mock implementations. Reading logEvent above already
// called getAnalytics once, which would break the check that it was not called.
beforeEach(() => jest.clearAllMocks());

test('sends events unchanged', async () => {
  const parameters = { currency: 'INR', value: 4200 };
  await AnalyticsLayer.addToCart(parameters);
  // The cast lets the extra price through the type check, to show that it is dropped.
  await AnalyticsLayer.buttonPress({ label: 'Pay', screen_name: 'Checkout', price: 4200 } as never);

  expect(logEvent.mock.calls).toEqual([
    ['add_to_cart', parameters],
    ['button_pressed', { label: 'Pay', screen_name: 'Checkout' }],
  ]);
});

test('rejects with the error of the service', async () => {
  logEvent.mockRejectedValueOnce(new Error('reserved name'));
  await expect(AnalyticsLayer.logEvent('error')).rejects.toThrow('reserved name');
});

test('does nothing in an app without a Firebase configuration', async () => {
  // Only the next call sees an empty list of apps; later calls find the default app again.
  jest.mocked(getApps).mockReturnValueOnce([]);
  await AnalyticsLayer.appOpen();
  expect(getAnalytics).not.toHaveBeenCalled();
});

test('the returned list also contains events that are logged later', () => {
  const events = AnalyticsEventsStack.getEvents();
  const event = { eventName: 'Search', eventAttributes: {}, timeStamp: 1, loggedOn: ['FIREBASE'] };
  AnalyticsEventsStack.log(event);
  AnalyticsEventsStack.log({ ...event });
  expect(events).toEqual([event, event]);
});
