/*
 * Checks what signing out leaves of one guest's data in the store, including through answers that
 * arrive late. The open helper builds a store with the app's watchers, signs in and returns
 * leaveDuring, which signs out while requests are under way. Two tests pass it loading or changing
 * actions, a third holds back one answer by hand, and the last fills the slices with a marker and
 * lists what survives.
 */
import { type Action, configureStore } from '@reduxjs/toolkit';
import { NetworkLayer, Toast } from '@tarvilo/base';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { useLocalReducer } from '#/core/constants';
import { getGstinForm, getTravellerForm } from '#/core/saved-details/formData';
import { apiHeaders } from '#/core/shell/apiHeaders';
import { signOut } from '#/core/sign-in/signOut';
import { createEditProfileSaga } from '#/features/edit-profile/saga';
import { editProfile, editProfileSlice, updateUser } from '#/features/edit-profile/slice';
import { BookingListTab } from '#/state/booking/constants';
import { callFetchBookingDetails, callFetchBookingList } from '#/state/booking/slice';
import { fetchHomeData } from '#/state/home/slice';
import { getUserDetail, optWhatsApp, toggleLoggedIn, updateUserData } from '#/state/profile/slice';
import { createAppStore } from '#/state/store/createAppStore';
import { plugInStore } from '#/state/store/storeRef';
import { callDemoServer } from '#test/demoServer';
import { holdNextAnswer } from '#test/holdNextAnswer';
import { rootReducer } from './reducers';
import { watchers } from './sagas';

// Without this mock, the test would load all screens.
jest.mock('#/core/lazyScreen', () => ({ lazyScreen: () => null }));

const { signIn } = callDemoServer();

/**
 * Actions that load a guest's data. Some are plain objects, because their features do not export
 * the action creators.
 */
const requests = [
  fetchHomeData(),
  getUserDetail(),
  callFetchBookingList({ tab: BookingListTab.CURRENT }),
  callFetchBookingDetails({ orderNo: 'TV240801' }),
  { type: 'wallet/fetchTransactions', payload: { isRefresh: true } },
  { type: 'referAndEarn/getReferralLandingData' },
  { type: 'referAndEarn/getTrackedPage', payload: { list: 'friends', isRefresh: true } },
  { type: 'scratchCard/fetchScratchCardList' },
  { type: 'membership/fetchMembershipData' },
  { type: 'travelers/load', payload: { page: 1 } },
  { type: 'gstIn/load', payload: { page: 1 } },
];

const email = 'ishani@example.in';
const traveller = { fullName: 'Asha Rao', mobile: '9000000002', email };
const gstin = ['27AAPFU0939F1ZV', 'Kesar Textiles', 'Suryanagar'] as const;
const person = {
  firstName: 'Asha',
  lastName: 'Rao',
  mobile: '9000000002',
  countryCode: '91',
  email,
};
const company = { gstin: gstin[0], companyName: gstin[1], address: gstin[2] };

/** Actions that change a guest's data. */
const changes = [
  { type: 'travelers/create', payload: person },
  { type: 'gstIn/edit', payload: { ...company, id: 1 } },
  {
    type: 'travellerDetails/createAndAddTraveller',
    payload: { data: getTravellerForm(traveller) },
  },
  { type: 'travellerDetails/createAndAddGst', payload: { data: getGstinForm(...gstin) } },
  optWhatsApp(true),
];

/** Addresses, codes, credits, trips and friends of the guest. */
const traces =
  /ishani@|9000000001|ISHA12|(Points|Vodode)":1250|TV2\d{5}|Kesar Textiles|NEEM-2093|"ref-1"/;

/**
 * Works on the root state, giving names of slices, and on one slice, giving names of fields. For {
 * a: 1, b: 2 } and a check for values above 1 it returns ['b'], because flatMap drops the empty
 * array.
 */
const namesOf = (state: object, isMeant: (value: unknown) => boolean) =>
  Object.entries(state).flatMap(([name, slice]) => (isMeant(slice) ? name : []));

/**
 * None of these values match traces, so a match after the change of guest comes from the last one.
 * optIn is false, so a late optWhatsApp(true) would show as a difference.
 */
const nextGuest = { firstName: 'Mira', whatsAppStatus: { enabled: true, optIn: false } };

async function open() {
  jest.spyOn(console, 'dir').mockImplementation();
  const store = createAppStore(rootReducer, ...watchers);
  // signOut takes no store, so it needs this reference to act on the store built here.
  plugInStore(store);
  NetworkLayer.setAPIHeaders(apiHeaders);
  const slicesWithTraces = () =>
    namesOf(store.getState(), (slice) => traces.test(JSON.stringify(slice)));

  await signIn();
  store.dispatch(toggleLoggedIn(true));

  const calls = jest.spyOn(globalThis, 'fetch');
  return {
    store,
    slicesWithTraces,
    welcomeNext() {
      store.dispatch(updateUserData({ userData: nextGuest, entryPoints: [] }));
      store.dispatch(toggleLoggedIn(true));
    },
    /** Dispatches the actions, and signs out before the server answers. */
    async leaveDuring(actions: Action[], welcomeNext?: () => void) {
      calls.mockClear();
      actions.forEach(store.dispatch);
      signOut();
      welcomeNext?.();
      // Shows that requests were under way: the 11 loading actions need at least 11 calls to
      // fetch. Without this check, actions that send nothing would pass the test.
      expect(calls.mock.calls.length).toBeGreaterThanOrEqual(actions.length);
      await Promise.all(calls.mock.results.map(({ value }) => value));
      // A settled fetch is not the end. Reading the answer and dispatching its result take further
      // turns, so give late changes time to reach the store.
      await new Promise((resolve) => setTimeout(resolve, 100));
    },
  };
}

test('signing out removes all data of the guest, even from requests that are still running', async () => {
  const { leaveDuring, slicesWithTraces, store } = await open();
  requests.forEach(store.dispatch);
  // First show that the pattern finds the guest in nine slices. Otherwise the empty list at the
  // end could mean only that nothing was loaded.
  await waitFor(() =>
    expect(slicesWithTraces().sort()).toEqual([
      'bookingReducer',
      'gstInReducer',
      'homeReducer',
      'membershipReducer',
      'profileReducer',
      'referAndEarnReducer',
      'scratchCardReducer',
      'travelerReducer',
      'walletReducer',
    ]),
  );

  await leaveDuring(requests);
  expect(slicesWithTraces()).toEqual([]);
});

test('a change that was still running does not affect the next guest', async () => {
  const { leaveDuring, slicesWithTraces, store, welcomeNext } = await open();
  const toast = jest.spyOn(Toast, 'show');
  await leaveDuring(changes, welcomeNext);
  expect(slicesWithTraces()).toEqual([]);
  expect(store.getState().profileReducer.userData).toEqual(nextGuest);
  expect(toast).not.toHaveBeenCalled();
});

test('saving a profile that was still running does not affect the next guest', async () => {
  const { store, welcomeNext } = await open();
  // This saga runs with the local reducer of a page and is not among the watchers, so endAtSignOut
  // does not reach it.
  const saga = createEditProfileSaga(store, jest.fn());
  const { result, unmount } = renderHook(() => useLocalReducer(editProfileSlice, saga));
  const answer = holdNextAnswer();
  act(() => {
    result.current.localDispatch(updateUser({ fullName: 'Asha Rao', email }));
    result.current.localDispatch(editProfile());
  });
  // If the page closed before the request was sent, there would be no late answer to test.
  await answer.isAskedFor();
  unmount();
  signOut();
  welcomeNext();
  await answer.comes();
  expect(store.getState().profileReducer.userData).toEqual(nextGuest);
});

/** Slices with data that is the same for all guests, or with searches made on this phone. */
const everybodys = [
  'discoverReducer',
  'homeReducer',
  'offerSrpReducer',
  'searchReducer',
  'srpReducer',
];

test('signing out resets all slices of the guest, except for data of the phone and of open pages', () => {
  const mark = 'of the last guest';
  const fill = (slice: object) =>
    Object.fromEntries(Object.keys(slice).map((field) => [field, [mark]]));
  // An undefined state makes each reducer return its initial one, which supplies the field names
  // for fill: { a: 1, b: null } becomes two fields that both hold the mark.
  const fresh = Object.entries(rootReducer(undefined, { type: 'start' }));
  const preloadedState = Object.fromEntries(fresh.map(([name, slice]) => [name, fill(slice)]));
  const filled = configureStore({ reducer: rootReducer, preloadedState });
  plugInStore(filled);
  signOut();

  // Lists the fields that still hold the mark, per slice, and leaves out slices with none. The
  // optional chaining is needed because JSON.stringify gives undefined for an undefined field.
  const kept = Object.entries(filled.getState())
    .filter(([name]) => !everybodys.includes(name))
    .map(([name, slice]) => [
      name,
      namesOf(slice, (value) => !!JSON.stringify(value)?.includes(mark)),
    ])
    .filter(([, fields]) => fields?.length);
  // The match is exact in both directions: a field that newly survives fails the test, and so does
  // one that is newly cleared. Fields come in the order of the slice's state.
  expect(Object.fromEntries(kept)).toEqual({
    appReducer: [
      'captchaResponse',
      'recaptchaKey',
      'showAppLevelCaptcha',
      'softUpgradeModalShown',
      'fullScreenLoader',
      'isPaying',
      'hasSeenWalkthrough',
      'cleverTapId',
      'pageErrors',
    ],
    pdpReducer: ['currentPDP', 'stack'],
    signUpReferralReducer: ['isLoading', 'inviteDetails'],
  });
});
