/*
 * Runs the whole app against the demo server and checks what stays in the navigation stack when
 * links, payments, new bookings or the end of a session meet an open booking page. Each test first
 * calls openApp, which signs in and draws the navigator, then drives the pages through
 * NavigationService, takeLink and store actions. The text on screen and the routes in
 * navigationRef show the result.
 */
import { NetworkLayer } from '@tarvilo/base';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { AppNavigator } from '#/core/navigation/AppNavigator';
import { takeLink } from '#/core/navigation/linkIntake';
import { navigationRef } from '#/core/navigation/navigationRef';
import { NavigationService } from '#/core/navigation/NavigationService';
import { StandInHost } from '#/core/payment/StandInHost';
import { apiHeaders } from '#/core/shell/apiHeaders';
import { signIn } from '#/core/sign-in/signIn';
import { fetchBookingConfirmationData } from '#/features/booking-confirmation';
import { handleUnauthorizedAccess } from '#/state/app/slice';
import { toggleLoggedIn } from '#/state/profile/slice';
import { store } from '#/state/store/storeRef';
import { callDemoServer } from '#test/demoServer';
import { openStore } from '#test/store';
import { rootReducer } from './reducers';
import { watchers } from './sagas';
import { screens, tabs } from './screens';

jest.mock('expo-contacts', () => ({ ContactField: {} }));

const server = callDemoServer();

/** Opens the whole app for a guest who has bookings. */
async function openApp() {
  jest.spyOn(console, 'dir').mockImplementation();
  const { draw, store } = openStore(rootReducer, ...watchers);
  NetworkLayer.setAPIHeaders(apiHeaders);
  await server.signIn();
  store.dispatch(toggleLoggedIn(true));
  draw(
    <>
      <AppNavigator screens={screens} tabs={tabs} />
      <StandInHost />
    </>,
  );
  return store;
}

test('if a session ends on a page above a booking, the next guest does not see the booking', async () => {
  const store = await openApp();
  act(() => NavigationService.navigate('BookingDetails', { orderNo: 'TV240802' }));
  await screen.findByText(/TV240802/);
  // The link opens a page above the booking, so the booking lies one step back when the session
  // ends.
  act(() => takeLink('user/orvane'));
  // The async callback lets act also wait for work that the sagas do after the dispatch.
  await act(async () => void store.dispatch(handleUnauthorizedAccess()));
  act(() => signIn({ userData: { firstName: 'Mira' }, isProfileComplete: true }));
  act(() => NavigationService.goBack());
  expect(navigationRef.getCurrentRoute()?.name).toBe('Search');
  // The query includes hidden elements, because a booking left mounted beneath another page would
  // otherwise go unnoticed.
  expect(screen.queryByText(/TV240802/, { includeHiddenElements: true })).toBeNull();
});

test('after a payment by link, the open confirmation does not ask for the money again', async () => {
  const store = await openApp();
  const booking = { bookingId: 'TV240802', isPayAtHotel: true };
  act(() => void store.dispatch(fetchBookingConfirmationData(booking)));
  await screen.findByText('Full Pay');
  act(() => takeLink('checkout/paymentlink?link=plink-240802-full'));
  fireEvent.press(await screen.findByRole('button', { name: 'Pay' }));
  // queryByText looks once and does not wait, so the paid state must be on screen before the test
  // looks for the old request for money.
  await screen.findByText('You Paid');
  expect(screen.queryByText(/Full Pay|Please pay now/)).toBeNull();
});

test('a new booking replaces the confirmation of the last one', async () => {
  const store = await openApp();
  const book = (bookingId: string) =>
    act(() => void store.dispatch(fetchBookingConfirmationData({ bookingId, isPayAtHotel: true })));
  book('TV240802');
  await screen.findByText('Booking ID TV240802');
  act(() => NavigationService.push('PDP'));
  book('TV240803');
  await screen.findByText('Booking ID TV240803');
  // With nothing removed, the stack would read Home, BookingConfirmation, PDP,
  // BookingConfirmation. The second booking must take away both the first confirmation and the
  // page pushed above it.
  const pages = navigationRef.getRootState()?.routes.map(({ name }) => name);
  expect(pages).toEqual(['Home', 'BookingConfirmation']);
});

/**
 * Takes no store, so it dispatches through the shared reference in storeRef instead of the store
 * that openApp returns.
 */
const openConfirmation = () => {
  const booking = { bookingId: 'TV240802', isPayAtHotel: true };
  act(() => void store.dispatch(fetchBookingConfirmationData(booking)));
};

const openMembership = async () => {
  act(() => NavigationService.navigate('Membership'));
  fireEvent.press(await screen.findByRole('button', { name: 'View membership' }));
};

test.each([
  ['a confirmation', openConfirmation, 'Booking ID TV240802'],
  ['a membership', openMembership, '1250'],
])("the browser's forward button shows nothing of %s after the session", async (_, open, text) => {
  await openApp();
  await open();
  await screen.findByText(text);
  const page = navigationRef.getCurrentRoute()?.name;
  // Taken while the page is still open, so this state holds the route that must not come back.
  const before = navigationRef.getRootState();
  await server.steer({ do: 'end-sessions' });
  await act(async () => void store.dispatch(handleUnauthorizedAccess()));
  // The browser's button restores the pages like this.
  act(() => navigationRef.resetRoot(before));
  expect(navigationRef.getCurrentRoute()?.name).not.toBe(page);
  expect(screen.queryByText(text, { includeHiddenElements: true })).toBeNull();
});
