/*
 * Tests the footer's payments from the press of a button to the guest's trips, with a real store
 * and sagas against a demo server. Most tests open the page with a loaded price, steer the server
 * or change the store, press buttons, and then check the guest's last message and the requests
 * sent. Network calls are spied on and mostly pass through, so a few tests can queue an answer of
 * their own. The shared spies and shortened timers are reset before each test, which keeps one
 * case from changing the next.
 */
import { AnalyticsEventsStack, NetworkLayer, Toast } from '@tarvilo/base';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AccessibilityInfo, Animated } from 'react-native';
import { Utils } from '#/core/constants';
import { navigationInfo } from '#/core/navigation/navigationRef';
import { raiseDoubt, selectPaymentNotice, settleDoubts } from '#/core/payment/doubts';
import { PaymentNotice } from '#/core/payment/PaymentNotice';
import { StandInHost } from '#/core/payment/StandInHost';
import {
  BookingConfirmationReducer,
  bookingConfirmationWatcher,
} from '#/features/booking-confirmation';
import { Urls } from '#/lib/api/urls';
import { PAYMENT } from '#/lib/texts/literals/payment';
import { getHotelDay } from '#/lib/utils/dates';
import { appReducer } from '#/state/app/slice';
import { bookingReducer } from '#/state/booking/slice';
import { homeReducer } from '#/state/home/slice';
import { profileReducer, toggleLoggedIn, updateUserData } from '#/state/profile/slice';
import { PpdApi } from '#/state/property/api';
import {
  getAvailabilitySuccess,
  getPDPDataSuccess,
  pdpReducer,
  updatePdpError,
  updateStateDetails,
  updateUiState,
} from '#/state/property/slice';
import { selectStay } from '#/state/property/stay';
import { type PropertyPrice } from '#/state/property/types';
import { searchReducer, updateLastSearchData } from '#/state/search/slice';
import { store } from '#/state/store/storeRef';
import { initTravellerDetails, travellerDetailsReducer } from '#/state/traveller/slice';
import { callDemoServer } from '#test/demoServer';
import { openStore } from '#test/store';
import DualButtonFooter from './DualButtonFooter';
import { paymentWatcher } from './saga';
import { selectTraveller } from './selectors';

const { signIn, steer } = callDemoServer();

const traveller = {
  firstName: 'Kavya',
  lastName: 'Menon',
  email: 'kavya@example.in',
  mobile: '9000000002',
};
/**
 * The sign is turned round because getHotelDay counts hours backwards here: day(20) asks for -480
 * and lies ahead, while day(-1) asks for 24 and is yesterday.
 */
const day = (offset: number) => getHotelDay(-24 * offset);
const stay = { checkIn: day(20), checkOut: day(22), guests: 2 };
const threeWays = 50179;

const toast = jest.spyOn(Toast, 'show').mockImplementation();
/**
 * Without a mock implementation, this spy lets the requests through and records them, which `sent`
 * relies on.
 */
const post = jest.spyOn(NetworkLayer, 'post');
const isConnected = jest.spyOn(NetworkLayer, 'isNetworkConnected');
const logs = (['log', 'warn', 'error'] as const).map((level) => jest.spyOn(console, level));

/**
 * Pauses of the app in milliseconds, and the shorter pauses that this test uses instead. The
 * timeouts in `limits` are shortened only in cases where the server never answers. In other cases,
 * a slow answer would make the test fail.
 */
const pauses: Record<number, number> = { 500: 5, 1000: 10, 3000: 10 };
/**
 * These must equal the app's own timeouts to the millisecond, because a pause is looked up by its
 * exact length. A changed timeout in the app would no longer be shortened.
 */
const limits = { order: 30_000, verification: 15_000 };
/**
 * Keeps the real timer. The replacement below has to call this one, because a call of the global
 * name would end in itself.
 */
const wait = globalThis.setTimeout;
// Shortens a delay only if its exact length is listed: 3000 becomes 10, but 2999 stays 2999.
globalThis.setTimeout = ((run: () => void, time = 0) =>
  wait(run, pauses[time] ?? time)) as typeof setTimeout;

// clearAllMocks forgets the calls but keeps the implementations, so a connection set to false by
// an earlier test must be set back here. Shortened timeouts are deleted for the same reason. The
// logs are silenced but still recorded, because expectNoSecrets reads them.
beforeEach(() => {
  jest.clearAllMocks();
  Object.values(limits).forEach((limit) => delete pauses[limit]);
  isConnected.mockReturnValue(true);
  logs.forEach((log) => log.mockImplementation());
  navigationInfo.currentRouteName = 'PDP';
});

/**
 * Compares the end of the address, so the host and any leading path do not matter.
 */
const sent = (path: string) => post.mock.calls.filter(([{ service }]) => service.endsWith(path));
const lastToast = () => toast.mock.lastCall?.[0];
/** Returns the notice about the payment, or the last toast if there is no notice. */
const lastWords = () => selectPaymentNotice(store.getState()) || lastToast();
/**
 * Waits until the button exists, so a test can press a button that a saga or a sheet brings up
 * later.
 */
const press = async (name: RegExp | string) =>
  fireEvent.press(await screen.findByRole('button', { name }));

/** Renders the footer of a hotel's page, with its price and all traveller details. */
async function open(propertyId = threeWays) {
  // Inside this function, the new store hides the imported one of the same name. Only the watchers
  // of payment and confirmation run, so an action that asks for a new price sets the loader but
  // sends no request.
  const { store, draw } = openStore(
    {
      ...{ appReducer, homeReducer, bookingReducer, pdpReducer, profileReducer, searchReducer },
      ...{ travellerDetailsReducer, BookingConfirmationReducer },
    },
    paymentWatcher,
    bookingConfirmationWatcher,
  );
  store.dispatch(updateLastSearchData(stay));
  store.dispatch(initTravellerDetails(traveller));
  // The price comes from the server for the same stay that was just put into the store, so that
  // the price check at the press finds nothing changed.
  const { data } = await PpdApi.getAvailabilityAndPrice({
    ...stay,
    propertyId,
    pointsApplied: false,
  });
  store.dispatch(getPDPDataSuccess({ id: propertyId, address: undefined }));
  store.dispatch(getAvailabilitySuccess(data));
  // Forgets the price request above. Otherwise the tests that expect no request at all would fail.
  // Answers queued with mockResolvedValueOnce survive this call.
  post.mockClear();
  const scrollToTraveller = jest.fn();
  const page = draw(
    <>
      <PaymentNotice>
        <DualButtonFooter
          handleScrollTo={jest.fn()}
          handleScrollToTraveller={scrollToTraveller}
          visibility={new Animated.Value(0)}
        />
      </PaymentNotice>
      <StandInHost />
    </>,
  );
  return { store, page, scrollToTraveller };
}

/** Counts the bookings that the guest finds after signing in. */
async function countTrips() {
  // Steering is cleared first, so that a fault meant for the payment cannot disturb the sign-in or
  // the list. The sign-in remains afterwards, and some tests call this function at their start
  // just for that.
  await steer({ do: 'clear' });
  await signIn(traveller.mobile);
  const list = Urls.getBookingList({ tab: 'current', page: 1, limit: 10 });
  const { data } = await NetworkLayer.get<{ data: { bookings: object[] } }>({ service: list });
  return data.bookings.length;
}

/**
 * `unanswered` names the timeout to shorten. `button` is the one to press at the gateway: if it is
 * left out, "Pay" is pressed, and an empty text means that the test does not wait for the gateway.
 * `trips` counts the bookings that exist in the end, whatever the guest was told.
 */
interface Case {
  when: string;
  effect?: object;
  unanswered?: keyof typeof limits;
  button?: string;
  isOffline?: boolean;
  text: string | RegExp;
  trips: number;
}

// The message and the number of trips are checked apart, because they may differ. After a wrong
// signature or verifications without an answer, the guest reads that the payment is unconfirmed,
// yet one trip exists. Closing the gateway counts as failed with a connection, but as unconfirmed
// without one.
test.each<Case>([
  { when: 'all goes well', text: PAYMENT.DONE, trips: 1 },
  {
    when: 'no order can be made',
    effect: { do: 'offline', match: 'checkout/payment' },
    button: '',
    text: PAYMENT.FAILED,
    trips: 0,
  },
  {
    when: 'the order request gets no answer',
    effect: { do: 'hang', match: 'checkout/payment' },
    unanswered: 'order',
    button: '',
    text: PAYMENT.FAILED,
    trips: 0,
  },
  { when: 'the bank declines', button: 'Decline', text: PAYMENT.FAILED, trips: 0 },
  { when: 'the guest closes the gateway', button: 'Close', text: PAYMENT.FAILED, trips: 0 },
  {
    when: 'the gateway returns an empty answer',
    button: 'Empty answer',
    text: PAYMENT.UNCONFIRMED,
    trips: 0,
  },
  {
    when: 'the connection is lost before the gateway opens',
    button: '',
    isOffline: true,
    text: PAYMENT.FAILED,
    trips: 0,
  },
  {
    when: 'the connection is lost at the gateway',
    button: 'Close',
    isOffline: true,
    text: PAYMENT.UNCONFIRMED,
    trips: 0,
  },
  {
    when: 'the signature is wrong',
    button: 'Pay, wrong signature',
    text: PAYMENT.UNCONFIRMED,
    trips: 1,
  },
  {
    when: 'the first verification is lost',
    effect: { do: 'lose-reply', match: 'verify', times: 1 },
    text: PAYMENT.DONE,
    trips: 1,
  },
  {
    when: 'no verification is ever answered',
    effect: { do: 'hang', match: 'verify' },
    unanswered: 'verification',
    text: PAYMENT.UNCONFIRMED,
    trips: 1,
  },
  {
    when: 'the booking cannot be shown',
    effect: { do: 'offline', match: 'user/booking' },
    text: /Your booking is made/,
    trips: 1,
  },
])(
  'paying now, when $when',
  async ({ effect, unanswered, button = 'Pay', isOffline, text, trips }) => {
    const { store } = await open();
    // This must happen before the press, because a timer takes its length when it starts. For
    // 'order', the wait of 30000 becomes 200.
    if (unanswered) pauses[limits[unanswered]] = 200;
    if (effect) await steer(effect);
    const pay = await screen.findByRole('button', { name: /^Pay Now/ });
    fireEvent.press(pay);
    // The second press imitates a double tap. The check for exactly one order request below would
    // fail if both presses started a payment.
    fireEvent.press(pay);
    if (button) {
      await screen.findByRole('button', { name: button });
      screen.getByText('Kavya Menon\n+919000000002\nkavya@example.in');
    }
    // For a case with a button, the gateway is already open at this point, so the connection is
    // lost there. For a case without one, it is lost right after the press.
    if (isOffline) isConnected.mockReturnValue(false);
    if (button) await press(button);

    // The loader must be gone in each case, even after a failure, or the guest could not go on.
    await waitFor(() => expect(store.getState().appReducer.fullScreenLoader).toBe(false));
    await waitFor(() => expect(lastWords()).toEqual(expect.stringMatching(text)));
    expect(sent('checkout/payment')).toHaveLength(1);
    expect(store.getState().travellerDetailsReducer.traveller).toMatchObject(traveller);
    // Counting the trips needs the network, so the connection must be back before it.
    isConnected.mockReturnValue(true);
    expect(await countTrips()).toBe(trips);
    expectNoSecrets();
  },
);

/**
 * Waits for the field, because the sheet shows it only after the password was requested.
 */
const confirmPassword = async (otp: string) => {
  fireEvent.changeText(await screen.findByLabelText('Enter OTP'), otp);
  await press('Confirm booking');
};

// An empty `text` stands for success, which is then read from the loaded confirmation instead of a
// message. `otp` is set only where the password is refused. A lost reply and a reply that never
// comes give the same message, though the first leaves one trip and the second none.
test.each<Case & { otp?: string }>([
  { when: 'all goes well', text: '', trips: 1 },
  { when: 'the password is wrong', otp: '111111', text: /not correct/, trips: 0 },
  {
    when: 'the reply to the booking is lost',
    effect: { do: 'lose-reply', match: 'checkout/payment' },
    text: PAYMENT.BOOKING_UNCONFIRMED,
    trips: 1,
  },
  {
    when: 'the reply never comes',
    effect: { do: 'hang', match: 'checkout/payment' },
    unanswered: 'order',
    text: PAYMENT.BOOKING_UNCONFIRMED,
    trips: 0,
  },
])('paying at the hotel, when $when', async ({ effect, unanswered, otp, text, trips }) => {
  const { store } = await open();
  await press(/^Pay at Hotel/);
  await press('Continue with Pay at Hotel');
  await screen.findByText(/^A one-time password was sent/);
  if (effect) await steer(effect);
  if (unanswered) pauses[limits[unanswered]] = 200;
  await confirmPassword(otp ?? '123456');
  await waitFor(() => expect(sent('checkout/payment')).toHaveLength(1));
  if (text) await screen.findByText(text);
  else
    await waitFor(() => expect(store.getState().BookingConfirmationReducer.rawData).toBeTruthy());
  // The sheet is still open only if the guest has to correct a wrong password.
  await waitFor(() => expect(!!screen.queryByLabelText('Enter OTP')).toBe(!!otp));
  // After a refusal, asking for another password must empty the field, so that the wrong digits
  // are not sent again.
  if (otp) {
    await press('Resend OTP');
    expect(screen.getByLabelText('Enter OTP')).toHaveProp('value', '');
  }
  expect(await countTrips()).toBe(trips);
  expectNoSecrets();
});

test('screen readers on phones say that a password was sent, and each time that it is wrong', async () => {
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibility');
  await open();
  await press(/^Pay at Hotel/);
  await press('Continue with Pay at Hotel');
  await screen.findByText(/^A one-time password was sent/);
  await confirmPassword('1');
  const wrong = 'This OTP is not correct. Please check it and try again.';
  // The calls add up over both rounds, so one announcement is expected after the first and two
  // after the second. This shows that an unchanged error text is spoken again.
  for (const times of [1, 2]) {
    await confirmPassword('111111');
    await waitFor(() =>
      expect(announce.mock.calls.filter(([text]) => text === wrong)).toHaveLength(times),
    );
  }
  // Compares the full list in order, so an extra or doubled announcement fails too. The password
  // "1" gives the second entry, and the two rounds give the last two.
  expect(announce.mock.calls.flat()).toEqual([
    `A one-time password was sent to ${traveller.mobile}`,
    'Please enter valid OTP',
    wrong,
    wrong,
  ]);
});

test('a guest who has signed in with this phone number needs no password, and sees if the answer is lost', async () => {
  // Called for its sign-in, not for the count. The server then knows the guest, and the actions
  // below make the store agree.
  await countTrips();
  const { store } = await open();
  act(() => {
    store.dispatch(updateUserData({ userData: { mobile: traveller.mobile }, entryPoints: [] }));
    store.dispatch(toggleLoggedIn(true));
  });
  await steer({ do: 'lose-reply', match: 'checkout/payment' });
  await press(/^Pay at Hotel/);
  await press('Continue with Pay at Hotel');
  await waitFor(() => expect(lastWords()).toBe(PAYMENT.BOOKING_UNCONFIRMED));
  // No request to this path may go out, although the booking itself is sent.
  expect(sent('checkout/payathotel')).toHaveLength(0);
  expect(await countTrips()).toBe(1);
});

test('a way to pay without an amount does not count as free', async () => {
  const mode = { id: 1, type: 'ONLINE', name: 'Pay Now', mode: 'PAY_NOW', enable: true };
  // In PaymentButton, the default of 0 replaces undefined but not null. As null > 1 is false, the
  // button shows its bare name, which is why the exact text "Pay Now" finds it below.
  const price = { paymentMode: [{ ...mode, amount: null }], totalOccupancy: 2 };
  // The app requests the price twice: when the page opens, and when the guest presses the button.
  post.mockResolvedValueOnce({ data: price }).mockResolvedValueOnce({ data: price });
  // Uses up the first queued answer. The second one is left for the price check after the press.
  await open();
  await press('Pay Now');
  await waitFor(() => expect(sent('checkout/payment')).toHaveLength(1));
  expect(sent('checkout/payathotel')).toHaveLength(0);
});

test('without a price, the footer shows no rooms and nights', async () => {
  const { store } = await open();
  screen.getByText(/ for 2 Nights$/);
  // `void` keeps the result of the dispatch from becoming the return value of the callback, which
  // act would inspect.
  act(() => void store.dispatch(getPDPDataSuccess({ id: threeWays, totalOccupancy: 2 })));
  expect(screen.queryByText(/ Night/)).toBeNull();
});

test('no payment starts while the price loads, or after it has failed to load', async () => {
  const { store } = await open();
  const pay = await screen.findByRole('button', { name: /^Pay Now/ });
  // The button was found before this change, so both presses reach it whatever its label becomes.
  // The first comes while the price loads, the second after the error.
  act(() => void store.dispatch(updateUiState({ showPriceLoader: true })));
  fireEvent.press(pay);
  act(
    () =>
      void store.dispatch(
        updatePdpError({ status: 500, message: '', failedAction: updateStateDetails() }),
      ),
  );
  fireEvent.press(pay);
  expect(post).not.toHaveBeenCalled();
});

test('a GSTIN that two bookings want to save is saved once, before the confirmation opens', async () => {
  await countTrips();
  // The delay keeps the save unfinished for 300 ms, so that a notice which should exist meanwhile
  // can be seen.
  await steer({ do: 'delay', match: 'gstin/create', milliseconds: 300 });
  const { store } = await open();
  act(() => void store.dispatch(toggleLoggedIn(true)));
  let noticeAtGstin = '';
  // Looks at the store after each change, once the save has been requested. `||=` keeps the first
  // notice that is not empty, so later changes cannot overwrite it.
  store.subscribe(() => {
    if (sent('gstin/create').length > 0) noticeAtGstin ||= selectPaymentNotice(store.getState());
  });
  const gstin = { gstin: '27AAPFU0939F1ZV', gstCompName: 'Veldi Textiles', gstAdd: 'Suryanagar' };
  // The second round passes only the two flags and no GSTIN. It has to manage with what the first
  // round left in the store.
  for (const traveller of [gstin, {}]) {
    act(() => {
      store.dispatch(initTravellerDetails({ ...traveller, haveGSTIN: true, saveGSTIN: true }));
    });
    // Both rounds end with the same toast, so the first one must be forgotten before the second
    // can be checked.
    toast.mockClear();
    await press(/^Pay Now/);
    await press('Pay');
    await waitFor(() => expect(store.getState().appReducer.fullScreenLoader).toBe(false));
    expect(selectPaymentNotice(store.getState())).toBe('');
    expect(lastToast()).toBe(PAYMENT.DONE);
    expect(selectTraveller(store.getState()).gstId).toBeDefined();
  }
  expect(sent('gstin/create')).toHaveLength(1);
  // The notice must exist before the app saves the GSTIN, because the guest may close the app
  // meanwhile.
  expect(noticeAtGstin).toBe(PAYMENT.BOOKING_NOT_SHOWN);
});

test('the events of a payment describe the hotel that was paid, not one opened since', async () => {
  const { store } = await open();
  await press(/^Pay Now/);
  await screen.findByRole('button', { name: 'Pay' });
  // The gateway is open now, so the payment has begun. Another hotel replaces the data in the
  // store before the guest pays.
  act(() => void store.dispatch(getPDPDataSuccess({ id: 1, city: 'Kesarpur' })));
  // Events before this point are left out, because opening the other hotel may have added its name
  // to them.
  const before = AnalyticsEventsStack.getEvents().length;
  await press('Pay');
  await waitFor(() => expect(lastToast()).toBe(PAYMENT.DONE));
  const events = JSON.stringify(AnalyticsEventsStack.getEvents().slice(before));
  expect(events).toContain('"city":"Madhuvanta"');
  expect(events).not.toContain('Kesarpur');
});

test('if payments start in two tabs at once, only one is made', async () => {
  await open();
  await press(/^Pay Now/);
  // The doubt is raised after the press, while this tab's payment is already on its way, and is
  // settled again before the test waits for anything.
  act(() => void raiseDoubt({ attempt: 'of another tab', text: PAYMENT.UNCONFIRMED }));
  // The payment in the other tab may end before this tab has checked its price. Even then, this tab
  // must not pay.
  act(() => settleDoubts(['of another tab']));
  await waitFor(() => expect(lastToast()).toBe(PAYMENT.NOT_BOOKED));
  expect(sent('checkout/payment')).toHaveLength(0);
});

test('a guest whose session has ended sees the new price before paying it', async () => {
  // Signs the guest in first, so that the page opens with the price for members.
  await countTrips();
  const { store } = await open();
  const readPrice = () => store.getState().pdpReducer.data.paymentMode?.[0]?.amount;
  const memberPrice = readPrice();
  await steer({ do: 'end-sessions' });
  await press(/^Pay Now/);
  await waitFor(() => expect(lastToast()).toBe(PAYMENT.PRICE_CHANGED));
  // The first press only brings the higher price into the store. No order may go out until the
  // guest has seen it and pressed again.
  expect(readPrice()).toBeGreaterThan(memberPrice!);
  expect(sent('checkout/payment')).toHaveLength(0);
  await press(/^Pay Now/);
  await screen.findByText(`₹${Utils.convertPriceToLocaleString(readPrice())}`);
  // Ends the second attempt, so that no open gateway is left for the next test.
  await press('Close');
  await waitFor(() => expect(store.getState().appReducer.fullScreenLoader).toBe(false));
});

/**
 * Each entry holds the words for the test's name, a function that changes the price in place, and
 * the expected toast. Raising the total by 100 and switching the refund terms both count as a
 * changed price.
 */
const changed: [string, (price: PropertyPrice) => void, string][] = [
  ['costs more in the end', (price) => (price.grandTotal! += 100), PAYMENT.PRICE_CHANGED],
  [
    'changes its refund terms',
    ({ roomTypeMeta = {} }) =>
      Object.values(roomTypeMeta).forEach(({ ratePlans }) =>
        ratePlans.forEach((plan) => (plan.refundable = !plan.refundable)),
      ),
    PAYMENT.PRICE_CHANGED,
  ],
  ['is sold out', (price) => (price.soldOut = true), PAYMENT.SOLD_OUT],
];
test.each(changed)('if a room %s, the guest sees why payment stops', async (_, change, text) => {
  await open();
  // A deep copy is needed because the change writes into nested objects. Without it, the store
  // would change as well, and the check would find no difference.
  const price = structuredClone(store.getState().pdpReducer.data);
  change(price);
  post.mockResolvedValueOnce({ data: price });
  await press(/^Part Pay/);
  await waitFor(() => expect(lastToast()).toBe(text));
  expect(sent('checkout/payment')).toHaveLength(0);
});

test.each([
  ['before the order', 'checkout/details'],
  ['with the order', 'checkout/payment'],
])('if the server refuses the rooms %s, the page loads the rooms still free', async (_, match) => {
  const { store } = await open();
  // Steering starts after the page is open, so its own price request is not refused. With `times:
  // 1` only the first match fails, and a later request gets its normal answer.
  await steer({ do: 'fail', match, status: 416, message: 'Gone', times: 1 });
  await press(/^Pay Now/);
  await waitFor(() => expect(lastToast()).toBe('Gone'));
  await waitFor(() => expect(store.getState().pdpReducer.uiState.showPriceLoader).toBe(true));
});

test('after the session has ended, the phone number must be confirmed again', async () => {
  const { store } = await open();
  act(() => {
    // Only the store says that the guest is signed in. Unlike in the test without a password,
    // there is no sign-in at the server first, so the booking is refused and the second press
    // leads to the password.
    store.dispatch(updateUserData({ userData: { mobile: traveller.mobile }, entryPoints: [] }));
    store.dispatch(toggleLoggedIn(true));
  });
  await press(/^Pay at Hotel/);
  await press('Continue with Pay at Hotel');
  await waitFor(() => expect(lastToast()).toMatch(/one-time password/));
  await press('Continue with Pay at Hotel');
  await screen.findByText(/^A one-time password was sent/);
});

test('a night that has passed while the page was open is not paid, and a new price loads', async () => {
  const { store } = await open();
  await press(/^Pay at Hotel/);
  const past = { checkIn: day(-1), checkOut: day(0) };
  act(() => {
    store.dispatch(updateLastSearchData({ ...stay, ...past }));
    // The search and the price must both carry the past dates, as if the page had stayed open
    // overnight.
    store.dispatch(getAvailabilitySuccess({ ...store.getState().pdpReducer.data, ...past }));
  });
  await press('Continue with Pay at Hotel');
  // Checked without waiting, because the dates are compared before anything is sent.
  expect(lastToast()).toBe(PAYMENT.STAY_MOVED_ON);
  await waitFor(() => expect(screen.queryByText('Continue with Pay at Hotel')).toBeNull());
  expect(store.getState().pdpReducer.uiState.showPriceLoader).toBe(true);
  expect(post).not.toHaveBeenCalled();
  // The stay moves forward and keeps its length of one night: yesterday to today becomes today to
  // tomorrow. The number of guests stays 2.
  expect(selectStay(store.getState())).toEqual({ checkIn: day(0), checkOut: day(1), guests: 2 });
});

test('a guest who leaves while the sheet closes is not asked to pay on the next page', async () => {
  const { page } = await open();
  await press(/^Pay at Hotel/);
  await press('Pay Now');
  await waitFor(() => expect(screen.queryByText('Continue with Pay at Hotel')).toBeNull());
  page.unmount();
  // The listed pauses last 5 or 10 ms here, so a payment still planned after the page is gone
  // would have started within these 300 ms.
  await new Promise((resolve) => wait(resolve, 300));
  expect(post).not.toHaveBeenCalled();
});

/**
 * Checks that logs and events contain no passwords or signatures. Otherwise anybody who reads them
 * could pay, book or open a booking.
 */
function expectNoSecrets() {
  // Collects the secrets from the bodies of the recorded requests, so the check follows the values
  // really sent. Spreading a missing body gives an empty object, and requests without these fields
  // add nothing.
  const secrets = post.mock.calls.flatMap(([{ data }]) => {
    const { gatewaySignature, otp } = { ...(data as Record<string, string>) };
    return [gatewaySignature, otp].filter((secret) => secret !== undefined);
  });
  const written = JSON.stringify([
    logs.map(({ mock }) => mock.calls),
    AnalyticsEventsStack.getEvents(),
  ]);
  // Searches the logs and events as one text, so a secret is found however deep it is nested. The
  // expected result is an empty list of secrets that appear there.
  expect(secrets.filter((secret) => written.includes(secret))).toEqual([]);
}
