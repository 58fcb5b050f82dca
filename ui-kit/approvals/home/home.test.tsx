/*
 * Checks the home screen parts through what a user can see and press: greetings, paging, card
 * presses and the two menus. Most data comes from the catalogue samples, so the expected counters
 * and texts depend on those samples. The menu tests also cover timing, namely the order of
 * callbacks and the taps that must be ignored.
 */
import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import {
  claimsListProps,
  floatingActionProps,
  floatingButtonProps,
  pendingPaymentSheetProps,
  tripCarouselProps,
} from '../../catalogue/samples/approvals';
import { cardWidth } from '../parts/PagedCards';
import { type PaymentRequest } from '../types';
import { ClaimsList } from './ClaimsList';
import { FloatingAction } from './FloatingAction';
import { FloatingButton } from './FloatingButton';
import { HomeHeader } from './HomeHeader';
import { PendingPaymentSheet } from './PendingPaymentSheet';
import { TripCarousel } from './TripCarousel';

// The times lie on both sides of each limit, so moving a limit by one hour breaks a row.
test.each([
  ['03:59', 'Hello'],
  ['04:00', 'Good morning'],
  ['11:59', 'Good morning'],
  ['12:00', 'Good afternoon'],
  ['16:59', 'Good afternoon'],
  ['17:00', 'Good evening'],
  ['23:59', 'Good evening'],
  ['00:00', 'Hello'],
])('at %s the home page says "%s"', (time, greeting) => {
  // The date has no time zone, so it is read as local time and matches `getHours` wherever the
  // tests run.
  jest.useFakeTimers({ now: new Date(`2027-01-01T${time}:00`) });
  render(<HomeHeader profileName="Asha" />);
  expect(screen.getByText(`${greeting},\nAsha`)).toBeTruthy();
  jest.useRealTimers();
});

/**
 * Shared by several tests, so they check for a particular call or the last one, not for the number
 * of calls.
 */
const onPress = jest.fn();

/**
 * Fires the event on the first card, from where it passes up to the list that handles scrolling.
 * The sizes are included because the list reads them along with the offset.
 */
function scrollTo(offset: number) {
  const list = screen.getByTestId('PendingPaymentCarousel-0');
  const size = { width: cardWidth, height: 100 };
  fireEvent(list, 'scroll', {
    nativeEvent: { contentOffset: { x: offset, y: 0 }, contentSize: size, layoutMeasurement: size },
  });
}

/**
 * Matches part of a text, and returns null when there is none, so it can also prove that a
 * deadline is absent.
 */
const deadline = (start: string) => screen.queryByText(start, { exact: false });

test('the deadline and the counter belong to the payment in view, even if the list gets shorter', () => {
  const sheet = (paymentRequests?: PaymentRequest[] | null) => (
    <GestureHandlerRootView>
      <PendingPaymentSheet paymentRequests={paymentRequests} onPressPayment={onPress} />
    </GestureHandlerRootView>
  );
  const payments = pendingPaymentSheetProps.paymentRequests ?? [];
  render(sheet(payments));
  expect(screen.getByText('1/4')).toBeTruthy();
  expect(deadline('left to pay')).toBeTruthy();

  // Here, half of the first card is still in view, so the counter does not change yet.
  scrollTo(cardWidth / 2 + 16);
  expect(screen.getByText('1/4')).toBeTruthy();
  // One unit further than the last scroll is enough to make the second card the one in view.
  scrollTo(cardWidth / 2 + 17);
  expect(screen.getByText('2/4')).toBeTruthy();
  expect(deadline('left to pay')).toBeNull();

  // The cards start `cardWidth + 4` apart, so three steps lead to the fourth.
  scrollTo(3 * (cardWidth + 4));
  expect(screen.getByText('4/4')).toBeTruthy();
  expect(deadline('6 hours 26 mins')).toBeTruthy();

  // The fourth card was in view and is now gone. The counter and the deadline must fall back to
  // the third without another scroll.
  screen.rerender(sheet(payments.slice(0, 3)));
  expect(screen.getByText('3/3')).toBeTruthy();
  expect(deadline('5 hours 26 mins')).toBeTruthy();

  screen.rerender(sheet(undefined));
  expect(screen.queryByText(/\d\/\d/)).toBeNull();
});

test('a card in the carousel opens its trip and has no other actions', async () => {
  // Set to false explicitly, so that the missing actions can only come from the carousel. The last
  // check of this test shows that the carousel did not alter the trip it was given.
  const trips = tripCarouselProps.trips.map((trip) => ({ ...trip, actionsDisabled: false }));
  render(<TripCarousel trips={trips} onCardPress={onPress} />);
  expect(screen.queryByText('View details')).toBeNull();
  await userEvent.press(screen.getByTestId('tripListingCard-0'));
  expect(onPress).toHaveBeenCalledWith({ masterTripId: 'TPZSMYAL' });
  expect(trips[0]?.actionsDisabled).toBe(false);
});

test('a list of claims reports the pressed card and shows all cards large', async () => {
  const [first] = claimsListProps.cardData;
  // Asks for the small form on purpose; the test id pressed below belongs to the large one.
  const card = { ...first!, type: 'small' } as const;
  render(<ClaimsList cardData={[card]} onPress={onPress} />);
  await userEvent.press(screen.getByTestId('claimsCardLarge'));
  // `toBe` compares identity, so the list must report the very object it received, not a copy.
  expect(onPress.mock.lastCall[0]).toBe(card);
});

// The second row leaves out the trip option, because its text also appears in the visible pill and
// would match twice.
test.each([
  [() => <FloatingAction {...floatingActionProps} />, [/trip request/, /expense claim/]],
  [() => <FloatingButton {...floatingButtonProps} />, [/Claim an expense/]],
])('a closed menu has no options to press', (drawMenu, options) => {
  render(drawMenu());
  for (const label of options) {
    // Finding the hidden label first proves that the pattern is right. Otherwise a typing error
    // would make the next check pass.
    expect(screen.getByText(label, { includeHiddenElements: true })).toBeTruthy();
    expect(screen.queryByText(label)).toBeNull();
  }
});

test('two quick taps on an option close the menu first, then report the option once', async () => {
  const calls: unknown[] = [];
  render(
    <FloatingAction
      floatingAction
      setFloatingAction={(isOpen) => calls.push(isOpen)}
      onPressTripRequest={() => calls.push('trip')}
      onPressExpenseClaim={() => calls.push('claim')}
    />,
  );
  const option = screen.getByText(/trip request/, { includeHiddenElements: true });
  // Each tap has its own `act`, so the state set by the first is rendered before the second
  // arrives.
  for (const tap of [1, 2]) act(() => void fireEvent.press(option, tap));
  // The first `true` is the report after mounting. The caller here never changes its prop, so the
  // menu's own state has to block the second tap.
  expect(calls).toEqual([true, false, 'trip']);
});

test('further taps on the create button are ignored until its menu has closed', () => {
  jest.useFakeTimers();
  const onTrip = jest.fn();
  render(<FloatingButton onRaiseTripRequest={onTrip} />);
  const tapAfter = (time: number) => {
    act(() => jest.advanceTimersByTime(time));
    fireEvent.press(screen.getByTestId('createATripPressed'));
    return onTrip.mock.calls.length;
  };
  // The waits add up: the taps come at 0, 300 and 900 ms. The second falls within the pause of 500
  // ms and is ignored, and the third counts again.
  expect([0, 300, 600].map(tapAfter)).toEqual([1, 1, 2]);
  jest.useRealTimers();
});
