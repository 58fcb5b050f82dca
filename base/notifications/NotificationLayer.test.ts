/*
 * Loads the real `NotificationLayer` on top of mocked Expo and Firebase libraries. The mocks keep
 * the layer's listeners in one table, and the tests fire an event by calling its listener, then
 * check what was shown, reported or stored. All tests share one loaded layer, so their order
 * matters: the token test needs a layer that has no token callback yet.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import {
  clearLastNotificationResponse,
  DEFAULT_ACTION_IDENTIFIER,
  getLastNotificationResponse,
  type Notification,
  type NotificationResponse,
  scheduleNotificationAsync,
  setNotificationChannelAsync,
  setNotificationHandler,
} from 'expo-notifications';
import type * as Notifications from './NotificationLayer';

type Listener = (event?: unknown) => unknown;

/**
 * Holds the current listener of each event. The prefix `mock` lets the factories of `jest.mock`
 * use the table, although Jest moves them to the top.
 */
const mockListeners: Record<string, Listener | undefined> = {};
function mockSubscribe(event: string, listener: Listener) {
  mockListeners[event] = listener;
  // Removing the entry makes the keys of the table show exactly what is still subscribed.
  return () => delete mockListeners[event];
}
const mockGetInitialNotification = jest.fn();

// The real module must run here, so that its calls reach the mocked Expo library below.
jest.unmock('./localNotifications');
jest.mock('expo-notifications', () => ({
  AndroidImportance: { HIGH: 6 },
  DEFAULT_ACTION_IDENTIFIER: 'default',
  setNotificationHandler: jest.fn(),
  getLastNotificationResponse: jest.fn(),
  clearLastNotificationResponse: jest.fn(),
  setNotificationChannelAsync: jest.fn(),
  scheduleNotificationAsync: jest.fn(),
  // `mockSubscribe` runs as soon as the listener is added, and `remove` is the function that it
  // returns.
  addNotificationReceivedListener: (listener: Listener) => ({
    remove: mockSubscribe('delivery', listener),
  }),
  addNotificationResponseReceivedListener: (listener: Listener) => ({
    remove: mockSubscribe('response', listener),
  }),
}));
// One app in the list is enough for `cloudMessaging` to choose Firebase instead of
// `silentMessaging`.
jest.mock('@react-native-firebase/app', () => ({ getApps: () => ['[DEFAULT]'] }));
jest.mock('@react-native-firebase/messaging', () => ({
  getMessaging: () => ({
    getToken: async () => 'first token',
    getInitialNotification: mockGetInitialNotification,
    onTokenRefresh: (listener: Listener) => mockSubscribe('token', listener),
    onMessage: (listener: Listener) => mockSubscribe('message', listener),
    onNotificationOpenedApp: (listener: Listener) => mockSubscribe('opened', listener),
  }),
}));

// Imported after the mocks, because it subscribes as soon as it is imported.
const { NotificationLayer, NotificationType } =
  jest.requireActual<typeof Notifications>('./NotificationLayer');

const push = {
  messageId: 'm1',
  notification: { title: 'Room ready', body: 'Come in' },
  data: { hotel: '7' },
};

/**
 * Builds a press as Expo reports it. With the default `null` trigger, `isPush` is false and the
 * press reaches the layer.
 */
const response = (
  data: object,
  actionIdentifier = DEFAULT_ACTION_IDENTIFIER,
  trigger: object | null = null,
) => ({
  actionIdentifier,
  notification: { request: { trigger, content: { title: 'Room ready', body: null, data } } },
});

/**
 * The handler is registered once, while the module loads. It must be read here, because
 * `clearAllMocks` erases the recorded call before the first test.
 */
const handler = jest.mocked(setNotificationHandler).mock.lastCall?.[0];

interface HotelPush {
  notification?: { title?: string };
  data: { hotel: string };
}

const onPress = jest.fn<void, [HotelPush, unknown]>();
const logged = jest.spyOn(console, 'error').mockImplementation();
jest.spyOn(console, 'log').mockImplementation();

beforeEach(() => {
  jest.clearAllMocks();
  NotificationLayer.onNotificationPress(onPress);
});

test('a push that arrives in the foreground is shown once, as a notification of the app', async () => {
  // The listener returns the promise of `showMessage`, so this waits until the notification is
  // scheduled.
  await mockListeners.message?.(push);
  // This message has neither title nor body, so it must not add a second call.
  await mockListeners.message?.({ messageId: 'm2', data: { refresh: 'bookings' } });

  expect(scheduleNotificationAsync).toHaveBeenCalledTimes(1);
  expect(scheduleNotificationAsync).toHaveBeenCalledWith({
    identifier: 'm1',
    content: {
      title: 'Room ready',
      body: 'Come in',
      data: { hotel: '7', isInAppNotification: 'true' },
    },
    trigger: { channelId: 'app_alerts' },
  });
});

// The marker in the data or a payload without `gcm.message_id` lets a notification appear. The
// middle case has that key and no marker, so its banner stays hidden.
test.each([
  ['a copy that the app made', { isInAppNotification: 'true' }, null, true],
  ['the push that it copies', {}, { type: 'push', payload: { 'gcm.message_id': '1' } }, false],
  ['a campaign', {}, { type: 'push', payload: { wzrk_dl: 'guests://tarvilo/offers' } }, true],
])('%s, while the app is in the foreground', async (_, data, trigger, shouldShowBanner) => {
  const { notification } = response(data, undefined, trigger);
  const shown = await handler?.handleNotification(notification as unknown as Notification);
  expect(shown).toMatchObject({ shouldShowBanner });
});

// The result comes from the trigger's payload, not from the content's data, which is empty here.
// Without the clearing, a later call could return the same push again.
test('on iOS the push that started the app is returned once', () => {
  const payload = { wzrk_dl: 'guests://tarvilo/offers' };
  const pressed = response({}, undefined, { type: 'push', payload }) as NotificationResponse;
  jest.mocked(getLastNotificationResponse).mockReturnValueOnce(pressed);
  expect(NotificationLayer.takeLaunchPush()).toEqual(payload);
  expect(clearLastNotificationResponse).toHaveBeenCalled();
});

test.each([
  ['shown by the app itself', 'response', response({ isInAppNotification: 'true' }), 'FOREGROUND'],
  ['shown by somebody else', 'response', response({}), 'INITIAL_NOTIFICATION'],
  ['that opened the app from the background', 'opened', push, 'BACKGROUND'],
] as const)('a press on a notification %s', (_, event, pressed, type) => {
  mockListeners[event]?.(pressed);

  expect(onPress).toHaveBeenCalledTimes(1);
  expect(onPress.mock.calls[0]?.[0].notification?.title).toBe('Room ready');
  // `type` is the name of an enum member, so this lookup gives its number: `FOREGROUND` becomes 0.
  expect(onPress.mock.calls[0]?.[1]).toBe(NotificationType[type]);
});

// `isPush` stops this press before it reaches the layer's listener, so even the message for
// unknown events is missing.
test('a press on a push of the system is ignored, because cloud messaging reports it too', () => {
  mockListeners.response?.(response({}, DEFAULT_ACTION_IDENTIFIER, { type: 'push' }));
  expect(onPress).not.toHaveBeenCalled();
  expect(logged).not.toHaveBeenCalled();
});

// Both cases reach the layer as `undefined`: a delivery passes no notification, and `pressedIn`
// rejects the action `reply` because it is not the default one.
test.each([
  ['delivery', undefined],
  ['response', response({}, 'reply')],
])('an event of another kind (%s) is no press', (event, details) => {
  mockListeners[event]?.(details);
  expect(onPress).not.toHaveBeenCalled();
  expect(logged).toHaveBeenCalledWith('Event not recognized');
});

test('the token reaches the server and the storage', async () => {
  const stored = () => AsyncStorage.getItem('MESSAGING_TOKEN');
  const send = jest.fn();

  // No callback is set yet, so `init` throws and catches its own error before it creates the
  // channel or fetches a token.
  await NotificationLayer.init(true);
  expect(setNotificationChannelAsync).not.toHaveBeenCalled();
  expect(NotificationLayer.getFCMToken()).toBe('');

  NotificationLayer.callbackForUpdateTokenToServer(send);
  mockGetInitialNotification.mockResolvedValue(push);
  await NotificationLayer.init();
  // `init` sends the token only when its argument is true, but it stores the token in both cases.
  expect(send).not.toHaveBeenCalled();
  expect(await stored()).toBe('"first token"');
  // `init` does not wait for this report. The `messageId` is gone, because `reportPress` passes on
  // just the text and the data.
  expect(onPress).toHaveBeenCalledWith(
    { notification: push.notification, data: push.data },
    NotificationType.INITIAL_NOTIFICATION,
  );

  await mockListeners.token?.('second token');
  expect(send).toHaveBeenCalledWith('second token');
  expect(await stored()).toBe('"second token"');
});

// `unsubscribe` ends what `watchForeground` started. The listeners for `token` and `opened` are
// added once at load, outside that function, so they stay.
test('pushes are shown again after a stop and a new start', () => {
  NotificationLayer.unsubscribe();
  expect(Object.keys(mockListeners).sort()).toEqual(['opened', 'token']);

  NotificationLayer.subscribe();
  expect(Object.keys(mockListeners).sort()).toEqual([
    'delivery',
    'message',
    'opened',
    'response',
    'token',
  ]);
});
