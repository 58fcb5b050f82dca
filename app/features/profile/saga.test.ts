import { NetworkLayer, ServerError, Toast } from '@tarvilo/base';
import { ApiError } from '#/core/constants';
import { appReducer, forgetGuest } from '#/state/app/slice';
import {
  getProfileLandingData,
  getUserDetail,
  logoutUser,
  optWhatsApp,
  profileReducer,
  toggleLoggedIn,
  updateUserData,
} from '#/state/profile/slice';
import { openStore } from '#test/store';
import { ProfileAPI } from './api';
import { profileSaga } from './saga';

const landing = jest.spyOn(ProfileAPI, 'fetchProfileLandingData');
const detail = jest.spyOn(ProfileAPI, 'fetchUserDetail');
const logout = jest.spyOn(ProfileAPI, 'userLogout');
const switchOver = jest.spyOn(ProfileAPI, 'optWhatsApp');
const toast = jest.spyOn(Toast, 'show').mockImplementation();

const wallet = { text: 'Wallet', type: 'wallet', icon: '', link: '' };
const mira = {
  firstName: 'Mira',
  totalPoints: 75,
  whatsAppStatus: { enabled: true, optIn: false },
};

beforeEach(() => {
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(console, 'log').mockImplementation();
  toast.mockClear();
});

/** Signs Mira in, with a profile that has loaded before. */
function open(entryPoints = [wallet]) {
  const { store, actions } = openStore({ appReducer, profileReducer }, profileSaga);
  store.dispatch(toggleLoggedIn(true));
  store.dispatch(updateUserData({ userData: mira, entryPoints }));
  return {
    actions,
    getState: store.getState,
    async send(action: Parameters<typeof store.dispatch>[0]) {
      store.dispatch(action);
      await new Promise((resolve) => setTimeout(resolve));
      return store.getState().profileReducer;
    },
  };
}

test.each([
  ['in a toast if there is content', [wallet], 1, undefined],
  ['in place of the page if there is none', [], 0, 'Uh-oh! Something went wrong'],
])('if a profile fails to load, the last one stays and the error appears %s', async (...row) => {
  const [, known, toasts, errorTitle] = row;
  const { send, getState } = open(known);
  detail.mockRejectedValueOnce(new ServerError('Down'));
  landing.mockResolvedValueOnce({
    data: { entryPoints: [], firstName: 'Guest', membershipBenefits: ['Late check-out'] },
  });
  const { userData, entryPoints } = await send(getUserDetail());
  expect(userData).toMatchObject({ ...mira, membershipBenefits: ['Late check-out'] });
  expect(entryPoints.map(({ text }) => text)).toEqual(['Help & Support']);
  expect(toast).toHaveBeenCalledTimes(toasts);
  expect(getState().appReducer.pageErrors['Profile']?.errorTitle).toBe(errorTitle);
});

test('if the record has no entries, those for signed-out guests are shown', async () => {
  const { send } = open();
  const get = jest.spyOn(NetworkLayer, 'get').mockResolvedValueOnce({ data: mira });
  get.mockResolvedValueOnce({ data: { entryPoints: [wallet] } });
  const { entryPoints } = await send(getUserDetail());
  expect(entryPoints.map(({ text }) => text)).toEqual(['Wallet', 'Help & Support']);
});

test('if nothing loads, "Try again" loads the guest\'s own profile', async () => {
  const { send, getState } = open([]);
  detail.mockRejectedValueOnce(new ServerError('Down'));
  landing.mockRejectedValueOnce(new ServerError('Down'));
  await send(getUserDetail());
  expect(getState().appReducer.pageErrors['Profile']?.failedAction).toEqual(getUserDetail());
});

test('signed-out guests see no personal data, even if the server still sends it', async () => {
  const { send } = open();
  await send(toggleLoggedIn(false));
  landing.mockResolvedValueOnce({
    data: { entryPoints: [], email: 'mira@example.in', membershipBenefits: ['Late check-out'] },
  });
  const { userData } = await send(getProfileLandingData());
  expect(userData).toMatchObject({ membershipBenefits: ['Late check-out'] });
  expect(userData.email).toBeUndefined();
});

test('signing out clears the record, but only after the server has confirmed it', async () => {
  const { send } = open();
  logout.mockRejectedValueOnce(new ServerError('Down')).mockResolvedValueOnce({});
  expect(await send(logoutUser())).toMatchObject({ isLoggedIn: true, userData: mira });
  expect(toast).toHaveBeenCalledWith('Failed to logout, please try again', true);
  expect(await send(logoutUser())).toMatchObject({ isLoggedIn: false, userData: {} });
});

test('pressing twice signs out only once', async () => {
  const { send } = open();
  logout.mockClear().mockResolvedValueOnce({});
  await Promise.all([send(logoutUser()), send(logoutUser())]);
  expect(logout).toHaveBeenCalledTimes(1);
  expect(toast).toHaveBeenCalledWith('You are not logged out yet');
});

test('a guest whose session had already ended is forgotten when they sign out', async () => {
  const { send, actions } = open();
  logout.mockImplementationOnce(async () => {
    await send(toggleLoggedIn(false));
    throw new ApiError.CommonApiError();
  });
  await send(logoutUser());
  await new Promise((resolve) => setTimeout(resolve));
  expect(actions).toContainEqual(forgetGuest());
  expect(toast).not.toHaveBeenCalled();
});

test('the switch changes back if the server refuses', async () => {
  const { send } = open();
  switchOver.mockRejectedValueOnce(new ServerError('Down'));
  expect((await send(optWhatsApp(true))).userData.whatsAppStatus?.optIn).toBe(false);
  switchOver.mockResolvedValueOnce({ message: 'Done' });
  expect((await send(optWhatsApp(true))).userData.whatsAppStatus?.optIn).toBe(true);
});

test('if the guest switches back, the second request waits for the first answer', async () => {
  const { send } = open();
  let answer = (_reply: { message: string }) => {};
  switchOver.mockClear().mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  switchOver.mockResolvedValueOnce({ message: 'Done' });
  await send(optWhatsApp(true));
  await send(optWhatsApp(false));
  expect(switchOver.mock.calls).toEqual([[true]]);
  answer({ message: 'Done' });
  await new Promise((resolve) => setTimeout(resolve));
  expect(switchOver.mock.calls).toEqual([[true], [false]]);
});

test('a record that was requested before the switch does not change it back', async () => {
  const { send, getState } = open();
  let answer = (_reply: Awaited<ReturnType<typeof ProfileAPI.fetchUserDetail>>) => {};
  const record = (optIn: boolean) => ({
    data: { ...mira, entryPoints: [], whatsAppStatus: { enabled: true, optIn } },
  });
  detail.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  detail.mockResolvedValueOnce(record(true));
  switchOver.mockResolvedValueOnce({ message: 'Done' });
  await send(getUserDetail());
  await send(optWhatsApp(true));
  answer(record(false));
  await new Promise((resolve) => setTimeout(resolve));
  expect(getState().profileReducer.userData.whatsAppStatus?.optIn).toBe(true);
});
