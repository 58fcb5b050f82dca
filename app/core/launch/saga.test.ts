import AsyncStorage from '@react-native-async-storage/async-storage';
import { AnalyticsEventsStack, Toast } from '@tarvilo/base';
import { persistStore } from 'redux-persist';
import { splash } from '#/lib/services/splash';
import { appReducer, handleUnauthorizedAccess, initApp } from '#/state/app/slice';
import { profileReducer } from '#/state/profile/slice';
import { searchReducer } from '#/state/search/slice';
import { store } from '#/state/store/storeRef';
import { openStore } from '#test/store';
import { showPaymentResult } from '../payment/tellResult';
import { PaymentStatus } from '../payment/types';
import { AppApis } from './api';
import { appSaga } from './saga';

const reducers = { appReducer, profileReducer, searchReducer };

const search = { title: 'Madhuvanta', checkIn: '2026-05-30', checkOut: '2026-05-31', guests: 0 };
const previousApp = {
  TARV_SEEN_WALKTHROUGH: 'true',
  'persist:user': JSON.stringify({ login_token: '"token"' }),
  'persist:search': JSON.stringify({ recentSearches: JSON.stringify([search]) }),
};

const launchCall = jest.spyOn(AppApis, 'appLaunchApi');
const hideSplash = jest.spyOn(splash, 'hide');

async function launch(stored: Record<string, string>) {
  await AsyncStorage.clear();
  await AsyncStorage.multiSet(Object.entries(stored));
  persistStore(openStore(reducers, appSaga).store);
  await jest.advanceTimersByTimeAsync(10);
  store.dispatch(initApp());
  await jest.advanceTimersByTimeAsync(100);
  const { appReducer: app, profileReducer: profile, searchReducer: searches } = store.getState();
  return {
    seen: app.hasSeenWalkthrough,
    signedIn: profile.isLoggedIn,
    searches: searches.recentSearches.length,
  };
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation();
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(splash, 'isVisible').mockReturnValue(true);
  hideSplash.mockReset();
  launchCall.mockReset().mockResolvedValue(undefined);
});

test.each([
  ['everything', {}, { seen: true, signedIn: true, searches: 1 }],
  ['no session', { 'persist:user': '{"login_token":"\\"\\""}' }, { signedIn: false, searches: 1 }],
  ['a damaged session', { 'persist:user': '{' }, { signedIn: false, searches: 1 }],
  ['damaged searches', { 'persist:search': '{' }, { signedIn: true, searches: 0 }],
  ['nothing', { TARV_SEEN_WALKTHROUGH: 'false' }, { seen: false, signedIn: false, searches: 0 }],
])('the previous app left %s', async (_, changes, expected) => {
  expect(await launch({ ...previousApp, ...changes })).toMatchObject(expected);
  expect(launchCall).toHaveBeenCalledWith({ cleverTapId: '', isFirstLaunch: true });
  expect(hideSplash).toHaveBeenCalled();
});

test('a guest without a previous app is counted as a new one', async () => {
  await launch({});
  const names = AnalyticsEventsStack.getEvents().map(({ eventName }) => eventName);
  expect(names.slice(-2)).toEqual(['App_launch', 'app_first_open']);
});

test.each([
  ['fails', () => Promise.reject(new Error('Down')), 100],
  ['never answers', () => new Promise<void>(() => {}), 5100],
])('the splash screen disappears even if the server %s', async (_, answer, time) => {
  launchCall.mockImplementation(answer);
  await launch({});
  await jest.advanceTimersByTimeAsync(time - 100);
  expect(hideSplash).toHaveBeenCalled();
});

test('the toast about an ended session waits until the guest has read the result of a payment', async () => {
  const toast = jest.spyOn(Toast, 'show').mockImplementation();
  openStore(reducers, appSaga);
  showPaymentResult(PaymentStatus.SUCCESS_VERIFIED);
  store.dispatch(handleUnauthorizedAccess());
  await jest.advanceTimersByTimeAsync(3000);
  expect(toast).toHaveBeenCalledTimes(1);
  await jest.advanceTimersByTimeAsync(2000);
  expect(toast.mock.lastCall?.[0]).toMatch(/^Session expired/);
});
