import { NetworkLayer, Toast } from '@tarvilo/base';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { appReducer, forgetGuest, handleUnauthorizedAccess } from '#/state/app/slice';
import { selectIsLoggedIn } from '#/state/profile/selectors';
import { profileReducer, updateUserData } from '#/state/profile/slice';
import { store } from '#/state/store/storeRef';
import { callDemoServer } from '#test/demoServer';
import { holdNextAnswer } from '#test/holdNextAnswer';
import { openStore } from '#test/store';
import { LoginAPI } from './api';
import { LoginUi } from './LoginUi';
import { signIn } from './signIn';
// Import the lazy components now: loading them later takes longer than a test waits.
import './CountryList';
import './LoginForm';
import { type LoginUiProps } from './types';

const { lastPassword, letPass, steer } = callDemoServer();
const toast = jest.spyOn(Toast, 'show').mockImplementation();

// The countdown is the only timer that runs every second. Tests advance it by hand, and all other
// timers run normally.
const countdowns = new Map<unknown, () => void>();
const { setInterval, clearInterval } = globalThis;
jest.spyOn(globalThis, 'setInterval').mockImplementation((tick, time) => {
  if (time !== 1000) return setInterval(tick, time);
  const timer = setInterval(() => {}, 60_000);
  countdowns.set(timer, tick);
  return timer;
});
jest.spyOn(globalThis, 'clearInterval').mockImplementation((timer) => {
  countdowns.delete(timer);
  clearInterval(timer);
});

let actions: ReturnType<typeof openStore>['actions'];

beforeEach(() => {
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(console, 'log').mockImplementation();
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true);
  toast.mockClear();
  ({ actions } = openStore({ appReducer, profileReducer }));
});

const isSignedIn = () => selectIsLoggedIn(store.getState());
const field = (name: string) => screen.findByLabelText(name);
const type = async (name: string, text: string) => fireEvent.changeText(await field(name), text);
const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }));

async function askForPassword(mobile = '9812345670', props?: LoginUiProps) {
  render(<LoginUi {...props} />);
  await type('Mobile number', mobile);
  await press('Continue');
  await field('Enter OTP');
}

async function verify(password: string) {
  await type('Enter OTP', password);
  await press('Verify OTP');
}

test('a new guest signs up with the code of a friend', async () => {
  render(<LoginUi initialReferralCode="ISHA12" />);
  await type('Mobile number', '9812345670');
  await press('Continue');
  await screen.findByText('Enter your full name (e.g. Arin Velto)');

  await type('Full name', ' Rohan  Veldi ');
  await press('Continue');
  await screen.findByText('Verify OTP sent to +91-9812345670');
  await verify(lastPassword());

  await waitFor(() => expect(isSignedIn()).toBe(true));
  expect(store.getState().profileReducer).toMatchObject({
    isProfileComplete: true,
    userData: { firstName: 'Rohan', lastName: 'Veldi', totalPoints: 1600 },
  });
  expect(actions.map(({ type }) => type)).toEqual([
    'profile/updateUserData',
    'profile/updateIsProfileComplete',
    'profile/guestSignedIn',
    'profile/toggleLoggedIn',
  ]);
});

test('a guest who signs in after an expired session sees nothing of the last guest', async () => {
  store.dispatch(handleUnauthorizedAccess());
  await askForPassword();
  await verify(lastPassword());
  await waitFor(() => expect(isSignedIn()).toBe(true));
  const order = actions.map(({ type }) => type);
  const forgotten = order.indexOf(forgetGuest.type);
  expect(forgotten).toBeGreaterThan(-1);
  expect(forgotten).toBeLessThan(order.indexOf(updateUserData.type));
});

test.each<[string, string, () => string | Promise<unknown>]>([
  ['a missing password', 'Please enter OTP.', () => ''],
  ['a wrong password', 'This OTP is not correct. Please check it and try again.', wrongPassword],
  [
    'a password that is too old',
    'This OTP has expired. Please ask for a new one.',
    () => {
      letPass(11);
      return lastPassword();
    },
  ],
  [
    'a server that fails',
    'Try later',
    async () => steer({ do: 'fail', match: 'validateOtp', message: 'Try later', times: 1 }),
  ],
])('%s is reported below the field, and the next attempt works', async (_, message, prepare) => {
  await askForPassword();
  const password = await prepare();
  await verify(typeof password === 'string' ? password : lastPassword());
  await screen.findByText(message);
  expect(isSignedIn()).toBe(false);

  const used = lastPassword();
  await passHalfAMinute();
  await press('Resend OTP');
  expect(await field('Enter OTP')).toHaveProp('value', '');
  await waitFor(() => expect(lastPassword()).not.toBe(used));
  await verify(lastPassword());
  await waitFor(() => expect(isSignedIn()).toBe(true));
});

test('after half a minute the guest can get a new password, or the same one by WhatsApp', async () => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  await askForPassword();
  await screen.findByText('Detecting OTP in 30s');
  expect(screen.queryByRole('button', { name: 'Resend OTP' })).toBeNull();

  await passHalfAMinute();
  fireEvent.press(screen.getByRole('link', { name: 'Get OTP on WhatsApp' }));
  expect(open).toHaveBeenCalledWith(expect.stringContaining('/demo/whatsapp'));

  await steer({ do: 'fail', match: 'resendOtp', message: 'Not now', times: 1 });
  await press('Resend OTP');
  await screen.findByText('Not now');
  await press('Resend OTP');
  await screen.findByText('Detecting OTP in 30s');
  expect(screen.queryByText('Not now')).toBeNull();
});

test('the guest can enter a password even if the answer to their number is empty', async () => {
  jest.spyOn(NetworkLayer, 'post').mockResolvedValueOnce({});
  await askForPassword();
  expect(screen.queryByRole('link')).toBeNull();
});

test('a guest corrects a number from another country and signs in', async () => {
  render(<LoginUi />);
  await press('Country code +91');
  await type('Search', 'united st');
  await press('United States');
  await type('Mobile number', '415555013');
  await press('Continue');
  await screen.findByText('Verify OTP sent to +1-415555013');

  await press('Edit phone number');
  expect(await field('Mobile number')).toHaveProp('value', '415555013');
  await type('Mobile number', '4155550132');
  await press('Continue');
  await screen.findByText('Verify OTP sent to +1-4155550132');
  await verify(lastPassword());
  await waitFor(() => expect(isSignedIn()).toBe(true));
});

test.each([false, true])('a refusal is shown (as a toast: %s)', async (showToastError) => {
  await steer({ do: 'fail', match: 'user/login', message: 'Too many guests', times: 1 });
  render(<LoginUi showToastError={showToastError} />);
  await type('Mobile number', '9812345670');
  await press('Continue');

  if (showToastError) {
    await waitFor(() => expect(toast).toHaveBeenCalledWith('Too many guests', true));
    expect(screen.queryByText('Too many guests')).toBeNull();
  } else {
    await screen.findByText('Too many guests');
  }
  expect(await field('Mobile number')).toHaveProp('value', '9812345670');
});

test('the form asks for no password if the number has changed before the answer', async () => {
  const setIsOtpView = jest.fn();
  const answer = holdNextAnswer();
  render(<LoginUi setIsOtpView={setIsOtpView} />);
  await type('Mobile number', '9812345670');
  await press('Continue');
  await answer.isAskedFor();
  await type('Mobile number', '9812345671');
  await answer.comes();
  expect(setIsOtpView.mock.calls).toEqual([[false]]);
});

test('a double press sends only one request', async () => {
  const login = jest.spyOn(LoginAPI, 'userLogin').mockClear();
  const validate = jest.spyOn(LoginAPI, 'validateOTP').mockClear();
  const answer = holdNextAnswer();
  render(<LoginUi />);
  await type('Mobile number', '9812345670');
  await press('Continue');
  await press('Continue');
  await answer.comes();
  await field('Enter OTP');
  expect(login).toHaveBeenCalledTimes(1);

  const resend = jest.spyOn(LoginAPI, 'resendOTP').mockClear();
  await passHalfAMinute();
  const button = screen.getByRole('button', { name: 'Resend OTP' });
  fireEvent.press(button);
  fireEvent.press(button);
  await screen.findByText('Detecting OTP in 30s');
  expect(resend).toHaveBeenCalledTimes(1);

  const signedIn = holdNextAnswer();
  await type('Enter OTP', lastPassword());
  await press('Verify OTP');
  await press('Verify OTP');
  await signedIn.comes();
  await waitFor(() => expect(isSignedIn()).toBe(true));
  expect(validate).toHaveBeenCalledTimes(1);
});

test('if no answer comes, the next press works', async () => {
  await askForPassword();
  jest.spyOn(LoginAPI, 'validateOTP').mockReturnValueOnce(new Promise(() => {}));
  const timers = jest.spyOn(globalThis, 'setTimeout');
  await verify(lastPassword());
  await waitFor(() => expect(timers.mock.calls.map(([, time]) => time)).toContain(5000));
  const [endPause] = timers.mock.calls.find(([, time]) => time === 5000) ?? [];
  act(() => (endPause as () => void)());
  await press('Verify OTP');
  await waitFor(() => expect(isSignedIn()).toBe(true));
});

test('if the answer to a password is lost, the next press signs the guest in', async () => {
  await askForPassword();
  await steer({ do: 'lose-reply', match: 'validateOtp', times: 1 });
  await verify(lastPassword());
  await screen.findByText('Please try again');
  await press('Verify OTP');
  await waitFor(() => expect(isSignedIn()).toBe(true));
});

test('a guest who changes the number does not sign in with the old one', async () => {
  await askForPassword();
  const answer = holdNextAnswer();
  await verify(lastPassword());
  await answer.isAskedFor();
  await press('Edit phone number');
  await answer.comes();
  expect(actions).toEqual([]);
});

test.each([
  [401, {}, 'Something went wrong. Please try again later.'],
  [403, {}, 'Something went wrong. Please try again later.'],
  [200, {}, 'Our apologies, the data has errors, please try one more time'],
])(
  'an answer with status %i and the body %j is reported in the form',
  async (status, body, text) => {
    await askForPassword();
    jest.spyOn(globalThis, 'fetch').mockResolvedValueOnce(Response.json(body, { status }));
    await verify(lastPassword());
    await screen.findByText(text);
    expect(isSignedIn()).toBe(false);
    expect(store.getState().profileReducer.userData).toEqual({});
  },
);

test.each([
  ['they are signed in anyway', undefined, '9812345670'],
  ['they do not replace somebody who has signed in since', '9000000001', '9000000001'],
])('if a guest closes the form before the answer, %s', async (_, other, expected) => {
  await askForPassword();
  const answer = holdNextAnswer();
  await verify(lastPassword());
  await answer.isAskedFor();
  screen.unmount();
  if (other) signIn({ userData: { mobile: other }, isProfileComplete: true });
  await answer.comes();
  await waitFor(() => expect(isSignedIn()).toBe(true));
  expect(store.getState().profileReducer.userData.mobile).toBe(expected);
});

const passHalfAMinute = () =>
  act(async () => {
    const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 30_000);
    countdowns.forEach((tick) => tick());
    clock.mockRestore();
  });

function wrongPassword() {
  return lastPassword() === '000000' ? '111111' : '000000';
}
