import { configureStore } from '@reduxjs/toolkit';
import { waitFor } from '@testing-library/react-native';
import { LoginAPI } from '#/core/sign-in/api';
import { signOut } from '#/core/sign-in/signOut';
import { BookingListTab } from '#/state/booking/constants';
import { callFetchBookingDetails, callFetchBookingList } from '#/state/booking/slice';
import { fetchHomeData } from '#/state/home/slice';
import { getUserDetail, toggleLoggedIn } from '#/state/profile/slice';
import { createAppStore } from '#/state/store/createAppStore';
import { plugInStore } from '#/state/store/storeRef';
import { callDemoServer } from '#test/demoServer';
import { rootReducer } from './reducers';
import { watchers } from './sagas';

// Screens would fetch each other ahead.
jest.mock('#/core/lazyScreen', () => ({ lazyScreen: () => null }));

const server = callDemoServer();

/** What loads something of a guest. A feature keeps its own actions to itself, so they go by name. */
const requests = [
  fetchHomeData({ retry: true }),
  getUserDetail({ retry: true }),
  callFetchBookingList({ tab: BookingListTab.CURRENT, retry: true }),
  callFetchBookingDetails({ orderNo: 'TV240801', retry: true }),
  { type: 'wallet/fetchTransactions', payload: { isRefresh: true } },
  { type: 'referAndEarn/getReferralLandingData' },
  { type: 'referAndEarn/getFriendTrackingData', payload: { isRefresh: true } },
  { type: 'referAndEarn/getRewardTrackingData', payload: { isRefresh: true } },
  { type: 'scratchCard/fetchScratchCardList' },
  { type: 'membership/fetchMembershipData' },
  { type: 'signUpReferral/fetchInviteDetailsStart', payload: 'ISHA12' },
  { type: 'travelers/load', payload: { page: 1 } },
  { type: 'gstIn/load', payload: { page: 1 } },
];

/** Addresses, codes, balance, trips and friends of the guest. */
const traces =
  /ishani@|9000000001|ISHA12|(Points|Vodode)":1250|TV2\d{5}|Kesar Textiles|NEEM-2093|"ref-1"/;

const namesOf = (state: object, isMeant: (value: unknown) => boolean) =>
  Object.entries(state).flatMap(([name, slice]) => (isMeant(slice) ? name : []));

test('nothing of a guest stays after signing out, also of what was still on its way', async () => {
  jest.spyOn(console, 'dir').mockImplementation();
  const store = createAppStore(rootReducer, ...watchers);
  plugInStore(store);
  const slicesWithTraces = () =>
    namesOf(store.getState(), (slice) => traces.test(JSON.stringify(slice)));

  const phone = { countryCode: '+91', isoCode: 'IN', mobile: '9000000001' };
  await LoginAPI.userLogin({ ...phone, firstName: '', lastName: '', referralCode: '' });
  const otp = server.lastPassword();
  await LoginAPI.validateOTP({
    ...phone,
    otp,
    whatsAppOptIn: false,
    cleverTapId: '',
    isPushProfile: true,
  });
  store.dispatch(toggleLoggedIn(true));
  requests.forEach(store.dispatch);
  await waitFor(() =>
    expect(slicesWithTraces().sort()).toEqual([
      'appReducer',
      'bookingReducer',
      'gstInReducer',
      'homeReducer',
      'membershipReducer',
      'profileReducer',
      'referAndEarnReducer',
      'scratchCardReducer',
      'signUpReferralReducer',
      'travelerReducer',
      'walletReducer',
    ]),
  );

  const calls = jest.spyOn(globalThis, 'fetch');
  requests.forEach(store.dispatch);
  signOut();
  await Promise.all(calls.mock.results.map(({ value }) => value));
  expect(calls.mock.calls.length).toBeGreaterThanOrEqual(requests.length);
  await new Promise((resolve) => setTimeout(resolve, 100));
  expect(slicesWithTraces()).toEqual([]);
});

/** What these hold is the same for all guests, or was looked for on this phone. */
const everybodys = [
  'discoverReducer',
  'homeReducer',
  'offerSrpReducer',
  'searchReducer',
  'srpReducer',
];

test('all other slices start anew, but for what belongs to the phone and the open pages', () => {
  const mark = 'of the last guest';
  const fill = (slice: object) =>
    Object.fromEntries(Object.keys(slice).map((field) => [field, [mark]]));
  const fresh = Object.entries(rootReducer(undefined, { type: 'start' }));
  const preloadedState = Object.fromEntries(fresh.map(([name, slice]) => [name, fill(slice)]));
  const filled = configureStore({ reducer: rootReducer, preloadedState });
  plugInStore(filled);
  signOut();

  const kept = Object.entries(filled.getState())
    .filter(([name]) => !everybodys.includes(name))
    .map(([name, slice]) => [
      name,
      namesOf(slice, (value) => !!JSON.stringify(value)?.includes(mark)),
    ])
    .filter(([, fields]) => fields?.length);
  expect(Object.fromEntries(kept)).toEqual({
    appReducer: [
      'captchaResponse',
      'recaptchaKey',
      'showAppLevelCaptcha',
      'softUpgradeModalShown',
      'fullScreenLoader',
      'hasSeenWalkthrough',
      'cleverTapId',
      'errorInfo',
    ],
    pdpReducer: ['currentPDP', 'stack'],
  });
});
