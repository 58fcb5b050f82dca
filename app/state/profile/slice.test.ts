import AsyncStorage from '@react-native-async-storage/async-storage';
import { persistStore } from 'redux-persist';
import { openStore } from '#test/store';
import { getLoyaltyColor, helpAndSupport } from './constants';
import { optWhatsApp, profileReducer, toggleLoggedIn, updateUserData } from './slice';

const userData = { firstName: 'Mira', whatsAppStatus: { enabled: true, optIn: false } };

async function startApp() {
  const { store } = openStore({ profileReducer });
  persistStore(store);
  await jest.advanceTimersByTimeAsync(10);
  return store;
}

test('a session outlives the app, what was loaded in a run does not', async () => {
  jest.useFakeTimers();
  const store = await startApp();
  store.dispatch(toggleLoggedIn(true));
  store.dispatch(updateUserData({ userData, entryPoints: [helpAndSupport] }));
  await jest.advanceTimersByTimeAsync(10);

  const record = await AsyncStorage.getItem('persist:profile');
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

test('what cannot be read of a stored record is dropped, and the rest stays', async () => {
  jest.useFakeTimers();
  const stored = { isLoggedIn: 'true', userData: 'null', entryPoints: '[null,{"text":"A"}]' };
  await AsyncStorage.setItem('persist:profile', JSON.stringify(stored));
  const { profileReducer: state } = (await startApp()).getState();
  expect(state).toMatchObject({ isLoggedIn: true, userData: {}, entryPoints: [] });
});

test('signing out keeps the record, the WhatsApp switch needs one', () => {
  const start = profileReducer(undefined, optWhatsApp(true));
  expect(start.userData).toEqual({});

  const known = profileReducer(start, updateUserData({ userData, entryPoints: [] }));
  const out = profileReducer(profileReducer(known, optWhatsApp(true)), toggleLoggedIn(false));
  expect(out.userData).toEqual({ ...userData, whatsAppStatus: { enabled: true, optIn: true } });
  expect(out.isProfileDataFetched).toBe(false);
});

test('a tier has its colour, however it is written', () => {
  expect(getLoyaltyColor('GOLD')).toBe('#d9bc3c');
  expect([getLoyaltyColor(), getLoyaltyColor('ruby')]).toEqual(['#0E286A', '#0E286A']);
});
