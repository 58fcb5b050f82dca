/*
 * Drives the whole overlay with gestures and presses, and checks the button's position, the
 * visible text, the storage and the alerts. The setup renders a closed overlay over an empty
 * storage before each test. The tools read the storage and `AppInfoLayer` when they mount, so a
 * test must prepare both before it calls `open`. `place` and `open` let time pass before they look
 * at the screen.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Alert, Dimensions } from 'react-native';
import { fireGestureHandler, getByGestureTestId } from 'react-native-gesture-handler/jest-utils';
import { getAnimatedStyle } from 'react-native-reanimated';
import { AnalyticsEventsStack } from '../analytics/AnalyticsEventsStack';
import { AppInfoLayer } from '../config/AppInfoLayer';
import { DeveloperOverlay } from './DeveloperOverlay';

// The request viewer needs native modules as soon as it is imported.
jest.mock('./NetworkLog', () => jest.requireActual('./NetworkLog.web'));

// The library's own mock supplies the insets, which otherwise come from native code.
jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);

const { width, height } = Dimensions.get('window');
/**
 * The x at which the button rests against the right edge. The last drag case takes the same 60 off
 * the height.
 */
const rightSide = width - 60;

const data = {
  tenantToken: { debug: 'tenant-for-debug', prod: 'tenant-for-prod' },
  paymentToken: { debug: 'key-for-debug', prod: 'key-for-prod' },
  envUrls: ['https://one.example.in', 'https://two.example.in'],
  logout: jest.fn(),
};

// Fake timers come before the render, so that `settle` controls the timers that the overlay
// starts.
beforeEach(async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation();
  jest.spyOn(Alert, 'alert').mockImplementation();
  await AsyncStorage.clear();
  render(<DeveloperOverlay developerData={data} />);
});

/**
 * The async variant also lets promises resolve between timers, so storage reads finish along with
 * animations.
 */
const settle = () => act(() => jest.advanceTimersByTimeAsync(150));

/**
 * Merges the list of transforms into one object: [{ translateX: 0 }, { translateY: 60 }] becomes {
 * translateX: 0, translateY: 60 }.
 */
async function place() {
  await settle();
  const button = screen.getByRole('button', { name: 'Developer options' });
  const { transform } = getAnimatedStyle(button as never) as { transform: object[] };
  return Object.assign({}, ...transform);
}

/**
 * Translations count from where the drag starts, not from the corner of the window.
 */
const drag = (translationX: number, translationY: number) =>
  fireGestureHandler(getByGestureTestId('developerOptionsDrag'), [
    { translationX: 0, translationY: 0 },
    { translationX, translationY },
  ]);

/**
 * The wait comes before the tab is pressed, because the stored flag decides which tabs exist.
 */
async function open(panel?: string) {
  fireGestureHandler(getByGestureTestId('developerOptionsTap'));
  await settle();
  if (panel) fireEvent.press(screen.getByRole('tab', { name: panel }));
}

// The button starts at x 100, so the first drag ends exactly at half of `rightSide` and goes left,
// and the second ends one point further and goes right. The first also moves y from 50 to 60. The
// last two overshoot and show the limits: y stops at 30 above and at `height - 60` below.
test.each([
  ['to the nearer side', rightSide / 2 - 100, 10, { translateX: 0, translateY: 60 }],
  ['to the other side', rightSide / 2 - 99, 0, { translateX: rightSide, translateY: 50 }],
  ['past the top left', -5000, -5000, { translateX: 0, translateY: 30 }],
  ['past the bottom right', 5000, 5000, { translateX: rightSide, translateY: height - 60 }],
])('a drag %s', async (_, x, y, expected) => {
  expect(await place()).toEqual({ translateX: 100, translateY: 50 });
  drag(x, y);
  expect(await place()).toEqual(expected);
});

test('opening and closing the tools move the button up', async () => {
  // Asks for y 350, so the 50 expected at the end shows the effect of opening and closing
  // together.
  drag(0, 300);
  await open();
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(await place()).toEqual({ translateX: 0, translateY: 50 });
  expect(screen.queryByText('Network log')).toBeNull();
});

test('the analytics log shows the newest event first, and opens one card at a time', async () => {
  // Both events get the same time, so only the order of logging can decide which is first. The 42
  // milliseconds appear padded, as 042.
  const timeStamp = new Date(2027, 0, 1, 13, 5, 7, 42).getTime();
  AnalyticsEventsStack.log({ eventName: 'old', eventAttributes: {}, timeStamp, loggedOn: [] });
  AnalyticsEventsStack.log({
    eventName: 'new',
    eventAttributes: { nights: 2, paid: false },
    timeStamp,
    loggedOn: ['FIREBASE', 'CLEVERTAP'],
  });
  await open('Analytics log');
  // The pattern picks names, bracketed lists, attributes and times. The event with an empty
  // `loggedOn` has no bracketed line.
  const texts = () => screen.getAllByText(/^(old|new|\[.+|.+: .+|13:.+)$/).map(textOf);
  expect(texts()).toEqual(['new', '[FIREBASE, CLEVERTAP]', 'old']);

  fireEvent.press(screen.getByText('new'));
  expect(texts()).toEqual([
    'new',
    '[FIREBASE, CLEVERTAP]',
    'nights: 2',
    'paid: false',
    '13:05:07:042',
    'old',
  ]);

  // Opening the second card removes the attributes and the time of the first.
  fireEvent.press(screen.getByText('old'));
  expect(texts()).toEqual(['new', '[FIREBASE, CLEVERTAP]', 'old', '13:05:07:042']);
});

/**
 * JSX such as {name}: {value} gives several children, so ['nights', ': ', 2] is joined to 'nights:
 * 2'.
 */
const textOf = ({ props }: { props: { children?: unknown } }) =>
  [props.children].flat(Infinity).join('');

test('saving a configuration leaves nothing else in the storage', async () => {
  // Starting from the production token proves that the debug token saved later comes from the
  // press.
  jest.spyOn(AppInfoLayer, 'getTenantToken').mockReturnValue(data.tenantToken.prod);
  await AsyncStorage.setItem('persist:profile', '{}');
  await open('Configuration');
  // Masking leaves 'tenant-for-prod' as eleven dots and 'prod', so the pattern finds nothing.
  expect(screen.queryByText(/for-prod/)).toBeNull();

  fireEvent.press(screen.getByText('https://two.example.in'));
  // Both token sections have this title, and the tenant section is rendered first.
  fireEvent.press(screen.getAllByText('Debug')[0]!);
  const chosen = screen.getAllByRole('radio', { checked: true });
  expect(chosen).toHaveLength(2);
  // Choosing alone writes nothing, so the old key is still there by itself.
  expect(await AsyncStorage.getAllKeys()).toEqual(['persist:profile']);

  fireEvent.press(screen.getByRole('button', { name: 'Save info' }));
  await settle();
  // The values are stored as JSON, hence the inner quotes.
  expect(await AsyncStorage.multiGet(await AsyncStorage.getAllKeys())).toEqual([
    ['ACTIVE_HOST', '"https://two.example.in"'],
    ['ACTIVE_TENANT_TOKEN', '"tenant-for-debug"'],
  ]);
  expect(Alert.alert).toHaveBeenCalledTimes(1);
});

test('without a host nothing is saved or deleted', async () => {
  jest.spyOn(AppInfoLayer, 'getApiHost').mockReturnValue('https://mine.example.in');
  await AsyncStorage.setItem('persist:profile', '{}');
  await open('Configuration');
  // An empty host makes the save return before it clears the storage, so the old key survives.
  fireEvent.changeText(screen.getByDisplayValue('https://mine.example.in'), '');
  fireEvent.press(screen.getByRole('button', { name: 'Save info' }));
  await settle();
  expect(await AsyncStorage.getAllKeys()).toEqual(['persist:profile']);
});

test('for an authorised developer a long press signs out', async () => {
  await AsyncStorage.setItem('IS_USER_AUTHORIZED', 'true');
  await open();
  expect(screen.queryByText('Configuration')).toBeNull();
  expect(screen.queryByText('<Check for Updates>')).toBeNull();

  // The button has only a long-press handler, so this short press must leave `logout` uncalled.
  fireEvent.press(screen.getByText('Log out'));
  expect(data.logout).not.toHaveBeenCalled();
  fireEvent(screen.getByText('Log out'), 'longPress');
  expect(data.logout).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Log out')).toBeNull();
});
