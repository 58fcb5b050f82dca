/*
 * Checks the service against the storage below it, including entries that the service did not
 * write. The tests share one storage and one `warn` spy, so both must be reset before a test
 * relies on them.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { StorageService } from './StorageService';

const warn = jest.spyOn(console, 'warn').mockImplementation();
jest.spyOn(console, 'log').mockImplementation();

beforeEach(() => AsyncStorage.clear());

test('returns stored values, and the default for everything else', async () => {
  await StorageService.set('guest', { name: 'Asha' });
  // Bypasses the service, so the text stays raw. Parsing it throws, and `get` then falls back to
  // the default.
  await AsyncStorage.setItem('foreign', 'no JSON');
  await AsyncStorage.setItem('nothing', 'null');

  expect(await StorageService.get('guest', null)).toEqual({ name: 'Asha' });
  expect(await StorageService.get('missing', 'default')).toBe('default');
  expect(await StorageService.get('foreign', 'default')).toBe('default');
  // The text "null" parses to null and counts as a stored value. Only a missing entry or an error
  // gives the default.
  expect(await StorageService.get('nothing', 'default')).toBeNull();
});

test.each([false, 0, '', null, undefined])(
  '%p is not stored, the earlier entry stays',
  async (value) => {
    await StorageService.set('key', 'earlier');
    expect(await StorageService.set('key', value)).toBeNull();
    expect(await StorageService.get('key', null)).toBe('earlier');
  },
);

test('returns several entries as stored, in the order of the keys', async () => {
  await StorageService.set('a', 'first');
  await StorageService.set('b', 2);
  // The number 2 comes back as the text "2", and "first" keeps its JSON quotes.
  expect(await StorageService.multiGet(['b', 'missing', 'a'])).toEqual(['2', null, '"first"']);
});

test('clearing removes the entries of the whole app', async () => {
  await AsyncStorage.setItem('persist:home', '{}');
  await StorageService.set('a', 'first');
  await StorageService.clearAll();
  expect(await StorageService.getAllKeys()).toEqual([]);
});

test('no call rejects when the storage fails', async () => {
  // Reading the entry "foreign" in the first test has already logged a warning, which would spoil
  // the count below.
  warn.mockClear();
  const failure = new Error('disk full');
  // Each method fails once, for exactly one of the five calls below.
  for (const name of ['setItem', 'getItem', 'multiGet', 'removeItem', 'getAllKeys'] as const) {
    jest
      .mocked<(...values: never[]) => Promise<unknown>>(AsyncStorage[name])
      .mockRejectedValueOnce(failure);
  }
  expect(await StorageService.set('a', 1)).toBeNull();
  expect(await StorageService.get('a', 'default')).toBe('default');
  expect(await StorageService.multiGet(['a'])).toBeNull();
  expect(await StorageService.remove('a')).toBeNull();
  expect(await StorageService.getAllKeys()).toEqual([]);
  expect(warn.mock.calls).toEqual(Array(5).fill([failure]));
});
