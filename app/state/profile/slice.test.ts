/*
 * Tests the profile reducer together with its stored record, and on its own. The storage tests
 * start the app on a mocked clock, and whatever one start has written is what the next one reads.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { persistStore } from 'redux-persist';
import { openStore } from '#test/store';
import { getLoyaltyColor, helpAndSupport } from './constants';
import { optWhatsApp, profileReducer, toggleLoggedIn, updateUserData } from './slice';

const userData = { firstName: 'Mira', whatsAppStatus: { enabled: true, optIn: false } };

/**
 * Each call builds a new store over the same storage, so a second call acts as a restart. Fake
 * timers must be on before the call, and the 10 ms let the stored record load.
 */
async function startApp() {
  const { store } = openStore({ profileReducer });
  persistStore(store);
  await jest.advanceTimersByTimeAsync(10);
  return store;
}

test('stores the session and the profile, but not whether the profile is up to date', async () => {
  jest.useFakeTimers();
  const store = await startApp();
  store.dispatch(toggleLoggedIn(true));
  // The profile has no last name, so `isProfileComplete` stays false in the record below.
  store.dispatch(updateUserData({ userData, entryPoints: [helpAndSupport] }));
  await jest.advanceTimersByTimeAsync(10);

  const record = await AsyncStorage.getItem('persist:profile');
  // redux-persist adds `_persist` for itself. It turns each field into JSON before the whole
  // record, which is why the expected values are strings.
  const { _persist, ...stored } = JSON.parse(record ?? '');
  expect(stored).toEqual({
    isLoggedIn: 'true',
    entryPoints: JSON.stringify([helpAndSupport]),
    isProfileComplete: 'false',
    userData: JSON.stringify(userData),
  });

  const nextStore = await startApp();
  expect(nextStore.getState().profileReducer).toMatchObject({
    isLoggedIn: true,
    userData,
    isProfileDataFetched: false,
  });
});

test('drops malformed parts of a stored record and keeps the rest', async () => {
  jest.useFakeTimers();
  // A null profile falls back to the empty one, and neither entry of the list survives, yet the
  // guest stays signed in.
  const stored = { isLoggedIn: 'true', userData: 'null', entryPoints: '[null,{"text":"A"}]' };
  await AsyncStorage.setItem('persist:profile', JSON.stringify(stored));
  const { profileReducer: state } = (await startApp()).getState();
  expect(state).toMatchObject({ isLoggedIn: true, userData: {}, entryPoints: [] });
});

test('signing out keeps the profile, and the WhatsApp switch does nothing without a profile', () => {
  // Without a `whatsAppStatus` there is nothing to switch, and the reducer must not create one.
  const start = profileReducer(undefined, optWhatsApp(true));
  expect(start.userData).toEqual({});

  const known = profileReducer(start, updateUserData({ userData, entryPoints: [] }));
  const out = profileReducer(profileReducer(known, optWhatsApp(true)), toggleLoggedIn(false));
  expect(out.userData).toEqual({ ...userData, whatsAppStatus: { enabled: true, optIn: true } });
  // `updateUserData` had set this to true, and signing out resets it although the profile itself
  // stays.
  expect(out.isProfileDataFetched).toBe(false);
});

test('finds the colour of a tier, or else the usual blue', () => {
  expect(getLoyaltyColor('GOLD')).toBe('#d9bc3c');
  // A missing tier and an unknown one both find no entry in the map.
  expect([getLoyaltyColor(), getLoyaltyColor('ruby')]).toEqual(['#0E286A', '#0E286A']);
});
