import { AnalyticsEventsStack } from '@tarvilo/base';
import { engagement } from '#/lib/services/engagement';
import { logFirebaseEvent } from '#/lib/services/firebaseEvents';
import { profileReducer, toggleLoggedIn } from '#/state/profile/slice';
import { store } from '#/state/store/storeRef';
import { openStore } from '#test/store';
import {
  AppLaunch,
  BottomNavigationBar,
  LogLogin,
  RoomSelectEvent,
  SkipToHomeClicked,
  TrackScreen,
} from '.';

jest.mock('#/lib/services/firebaseEvents', () => ({ logFirebaseEvent: jest.fn() }));

const everywhere = ['FIREBASE', 'CLEVERTAP'];
const onHotelPage = 'Product Detail Page';

beforeAll(() => {
  jest.spyOn(console, 'log').mockImplementation();
  openStore({ profileReducer });
  store.dispatch(toggleLoggedIn(true));
});

test.each<[string, () => void, string, object, string[]]>([
  ['no attributes', AppLaunch, 'App_launch', {}, everywhere],
  [
    'attributes without a value stay out',
    () => BottomNavigationBar({ label: 'HomeTab', available_tarvcredits: null }),
    'user_interaction',
    { category: 'Bottom Navigation Bar', label: 'HomeTab' },
    everywhere,
  ],
  [
    'screens are for one service only',
    () => TrackScreen({ args: { screen: 'Wallet' } }),
    'Screen_Navigation',
    { screen: 'Wallet' },
    ['FIREBASE'],
  ],
  [
    'fixed attributes override those of the caller',
    () => SkipToHomeClicked({ category: 'Elsewhere' }),
    'user_interaction',
    { category: 'App HomePage' },
    everywhere,
  ],
  [
    'a picked room has the category of the hotel page',
    () => RoomSelectEvent({ label: 'ADD ROOM' }),
    'user_interaction',
    { category: onHotelPage, label: 'ADD ROOM' },
    everywhere,
  ],
  [
    'a caller can change the category of a picked room',
    () => RoomSelectEvent({ category: 'Checkout' }),
    'user_interaction',
    { category: 'Checkout' },
    everywhere,
  ],
])('%s', (_, send, eventName, attributes, loggedOn) => {
  send();
  expect(AnalyticsEventsStack.getEvents().at(-1)).toEqual({
    eventName,
    eventAttributes: { ...attributes, is_loggedin: true, timestamp: expect.any(Number) },
    timeStamp: expect.any(Number),
    loggedOn,
  });
});

test('only the engagement service gets personal data', () => {
  const recordEvent = jest.spyOn(engagement, 'recordEvent').mockImplementation();
  LogLogin({ available_tarvcredits: 50, phoneNumber: '9000000001', email: 'mira@example.in' });
  const [, toGeneral] = jest.mocked(logFirebaseEvent).mock.calls.at(-1)!;
  expect(Object.keys(toGeneral)).toEqual(['available_tarvcredits', 'is_loggedin', 'timestamp']);
  expect(recordEvent.mock.calls.at(-1)?.[1]).toMatchObject({ phoneNumber: '9000000001' });
});
