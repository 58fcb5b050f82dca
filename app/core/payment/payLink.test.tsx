import AsyncStorage from '@react-native-async-storage/async-storage';
import { NetworkLayer, Toast, StorageLayer } from '@tarvilo/base';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { call } from 'typed-redux-saga';
import { PAYMENT } from '#/lib/texts/literals/payment';
import { appReducer, handleUnauthorizedAccess } from '#/state/app/slice';
import { bookingChanged } from '#/state/booking/slice';
import { profileReducer, resetProfileState } from '#/state/profile/slice';
import { store } from '#/state/store/storeRef';
import { callDemoServer } from '#test/demoServer';
import { openStore } from '#test/store';
import { signIn } from '../sign-in/signIn';
import { signOut } from '../sign-in/signOut';
import { loadDoubts, raiseDoubt, selectPaymentNotice, settleAllDoubts } from './doubts';
import { payLink } from './payLink';
import { RazorpayUtils } from './RazorpayUtils';
import { StandInHost } from './StandInHost';
import { type VerifyPaymentRequest } from './types';

const { steer } = callDemoServer();
const link = 'plink-240801-rest';
const verification = 'payment/verify';
const failureReport = 'payment/sync/failure';

const post = jest.spyOn(NetworkLayer, 'post');
const toast = jest.spyOn(Toast, 'show').mockImplementation();
const log = jest.spyOn(console, 'warn').mockImplementation();

beforeEach(async () => {
  jest.clearAllMocks();
  await AsyncStorage.clear();
  jest.spyOn(console, 'log').mockImplementation();
});

const sent = (path: string) => post.mock.calls.filter(([{ service }]) => service.endsWith(path));

/** The last message that the guest has got: the notice, or else a toast. */
const lastWords = () => selectPaymentNotice(store.getState()) || toast.mock.lastCall?.[0];

/**
 * Launches the app and starts to pay the link. `result` returns the booking's id if it was paid.
 */
function begin() {
  const ended = jest.fn();
  const { actions, draw } = openStore({ appReducer, profileReducer }, function* () {
    yield* call(loadDoubts);
    ended((yield* payLink(link))?.bookingId);
  });
  const lastWindow = draw(<StandInHost />);
  draw(<StandInHost />);
  // Android may close the last window only now.
  lastWindow.unmount();
  return {
    actions,
    async result() {
      await waitFor(() => expect(ended).toHaveBeenCalled());
      expect(store.getState().appReducer.fullScreenLoader).toBe(false);
      return ended.mock.calls[0][0];
    },
  };
}

const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }));

test.each([
  { button: 'Pay', text: PAYMENT.DONE, booking: 'TV240801', verified: 1 },
  { button: 'Pay, wrong signature', text: PAYMENT.UNCONFIRMED, verified: 1 },
  { button: 'Decline', text: PAYMENT.FAILED, reported: 1 },
  { button: 'Close', text: PAYMENT.FAILED, reported: 1 },
  { button: 'Empty answer', text: PAYMENT.UNCONFIRMED },
])('"$button" at the gateway: $text', async (expected) => {
  const { result } = begin();
  // The gateway has got the payer's name, phone number and email address.
  await screen.findByText(/^\S+ \S+ \d{10} \S+@\S+$/);
  await press(expected.button);
  expect(await result()).toBe(expected.booking);
  expect(lastWords()).toBe(expected.text);
  expect(sent(verification)).toHaveLength(expected.verified ?? 0);
  expect(sent(failureReport)).toHaveLength(expected.reported ?? 0);
});

test.each([
  { failures: 1, text: PAYMENT.DONE },
  { failures: 3, text: PAYMENT.UNCONFIRMED },
])('a verification that gets no answer $failures times: $text', async ({ failures, text }) => {
  await steer({ do: 'offline', match: verification, times: failures });
  const { result } = begin();
  await press('Pay');
  await result();
  expect(lastWords()).toBe(text);
  expect(sent(failureReport)).toHaveLength(0);
  const [{ data }] = sent(verification)[0]!;
  expectLogged(verification, (data as VerifyPaymentRequest).gatewaySignature);
});

test.each([
  { answer: PAYMENT.NOT_NOW },
  { answer: PAYMENT.GO_ON, button: 'Close' },
  { answer: PAYMENT.GO_ON, button: 'Pay', isSettled: true },
])('a guest who may have paid already is asked first: "$answer", $button', async (expected) => {
  const { answer, button, isSettled } = expected;
  const first = begin();
  await press('Empty answer');
  await first.result();
  // This doubt is about another booking, so paying the link does not settle it.
  raiseDoubt({ attempt: 'TV1', text: PAYMENT.BOOKING_NOT_SHOWN });
  const both = [PAYMENT.UNCONFIRMED, PAYMENT.BOOKING_NOT_SHOWN];

  const ask = jest.spyOn(Alert, 'alert').mockImplementation((_, __, buttons) => {
    buttons?.find((button) => button.text === answer)?.onPress?.();
  });
  const { result } = begin();
  if (button) await press(button);
  await result();
  expect(ask.mock.lastCall?.[1]?.split('\n\n').sort()).toEqual(both.sort());
  expect(sent(encodeURIComponent(link))).toHaveLength(button ? 2 : 1);
  const left = selectPaymentNotice(store.getState()).split('\n\n');
  expect(left.sort()).toEqual(isSettled ? [PAYMENT.BOOKING_NOT_SHOWN] : both);
});

test('a doubt is hidden from other guests, and remains after an expired session until its guest signs out', () => {
  openStore({ appReducer, profileReducer });
  const enter = (mobile: string) => signIn({ userData: { mobile }, isProfileComplete: true });
  const notice = () => selectPaymentNotice(store.getState());
  enter('9000000001');
  raiseDoubt({ attempt: 'order_1', text: PAYMENT.UNCONFIRMED });
  store.dispatch(handleUnauthorizedAccess());
  store.dispatch(resetProfileState());
  expect(notice()).toBe(PAYMENT.UNCONFIRMED);
  enter('9000000002');
  expect(notice()).toBe('');
  signOut();
  expect(notice()).toBe(PAYMENT.UNCONFIRMED);
  enter('9000000001');
  expect(notice()).toBe(PAYMENT.UNCONFIRMED);
  signOut();
  expect(notice()).toBe('');
});

test('a link with special characters reaches the server unchanged', async () => {
  const get = jest.spyOn(NetworkLayer, 'get').mockResolvedValueOnce({});
  post.mockResolvedValueOnce({});
  await RazorpayUtils.getRazorpayOrderIdFromPaymentLink('a&b=c');
  await RazorpayUtils.getPaymentDetails('a&b=c');
  for (const { mock } of [post, get]) expect(mock.lastCall?.[0].service).toMatch(/=a%26b%3Dc$/);
  get.mockRestore();
});

test('missing details of a payer stay empty at the gateway', async () => {
  const payer = { travellerFirstName: 'Ishani', travellerLastName: null };
  const get = jest.spyOn(NetworkLayer, 'get').mockResolvedValueOnce({ data: payer });
  const { result } = begin();
  await screen.findByText('Ishani');
  await press('Close');
  await result();
  get.mockRestore();
});

test('the gateway does not open for an order whose payment could not be verified', async () => {
  post.mockResolvedValueOnce({ data: { gatewayOrderId: 'order_1' } });
  expect(await begin().result()).toBeUndefined();
  expect(toast.mock.lastCall?.[0]).toBe(PAYMENT.FAILED);
  expect(screen.queryByText('Demo payment')).toBeNull();
});

test('if the gateway cannot be loaded, the guest reads what to do', async () => {
  const fetchCheckout = jest.spyOn(RazorpayUtils, 'fetchCheckout').mockResolvedValue(undefined);
  expect(await begin().result()).toBeUndefined();
  expect(toast.mock.lastCall?.[0]).toBe(PAYMENT.NO_GATEWAY);
  expect(post).not.toHaveBeenCalled();
  fetchCheckout.mockRestore();
});

test('a link that cannot be opened is not paid, and not logged', async () => {
  await steer({ do: 'fail', match: link, message: 'Closed', status: 404 });
  const { actions, result } = begin();
  expect(await result()).toBeUndefined();
  expect(toast.mock.lastCall).toEqual(['Closed', true]);
  // Pages that show the booking load it again.
  expect(actions).toContainEqual(bookingChanged());
  expectLogged('payment/initiate/partial', link);
});

function expectLogged(path: string, secret: string) {
  const logged = JSON.stringify(log.mock.calls);
  expect(logged).toContain(path);
  expect(logged).not.toContain(secret);
}

test('a doubt remains even if the storage is full', async () => {
  openStore({ appReducer, profileReducer });
  jest.spyOn(StorageLayer, 'set').mockResolvedValue(null);
  raiseDoubt({ attempt: 'order_9', text: 'Not confirmed yet' });
  // Another tab has stored something, so this tab reads all doubts again.
  await loadDoubts();
  expect(selectPaymentNotice(store.getState())).toBe('Not confirmed yet');
  settleAllDoubts();
  await loadDoubts();
  expect(selectPaymentNotice(store.getState())).toBe('');
});
