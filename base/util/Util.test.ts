/*
 * Checks the helpers through the `Util` object, as callers use them. Most tests are tables whose
 * rows each pin down one edge case, such as a missing version part or a repeated query key. The
 * last two replace `Linking` and the timers, because those helpers act outside their own return
 * value.
 */
import { act, renderHook } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { Util } from './Util';

test.each([
  [Util.Regex.email, ['Mira.Rao+trip@stay.co.in'], ['mira@stay', 'mira rao@stay.in', 'a@b.c']],
  [Util.Regex.alphaOnly, ['Mira'], ['', 'Mira Rao']],
  [Util.Regex.alphaWithSpaces, ['Mira Rao'], ['', 'Mira2']],
  [Util.Regex.number, ['1,200.50', '.5'], ['', '.,', '12a']],
  [
    Util.Regex.name,
    ['Mira', "D'Souza, A.-B. ", 'Anne-Marie  Rao', 'Dr. K'],
    ['', ' Mira', 'Mira2', "Mira'", 'A--B', 'Rao.  ', 'a'.repeat(5000) + '1'],
  ],
])('%s', (pattern, accepted, refused) => {
  expect(accepted.filter((text) => !pattern.test(text))).toEqual([]);
  expect(refused.filter((text) => pattern.test(text))).toEqual([]);
});

// Under 91 a number has exactly ten digits. Under other codes it has 4 to 13, so "123" is too
// short. The first digit is never 0.
test.each([
  ['91', '9812345678', true],
  ['91', '0812345678', false],
  ['91', '98123456789', false],
  ['44', '12345', true],
  ['44', '123', false],
])('a mobile number under +%s: %s', (countryCode, number, isValid) => {
  expect(Util.isMobileNumberValid(number, countryCode)).toBe(isValid);
});

// 99.5 shows two digits although 0 are asked for, because a fraction gets at least two. 1200 shows
// none although 2 are allowed. Null needs its own check in the code, since `Number(null)` is 0 and
// would become a price.
test.each([
  [123456.2, undefined, undefined, '₹1,23,457'],
  ['1200', undefined, undefined, '₹1,200'],
  [99.01, undefined, undefined, '₹100'],
  [99.5, 0, false, '₹99.50'],
  [1200, 2, false, '₹1,200'],
  [null, undefined, undefined, null],
  ['abc', undefined, undefined, 'abc'],
])('the price of %s', (value, digits, roundUp, expected) => {
  expect(Util.formattedPrice(value, digits, roundUp)).toBe(expected);
});

// Parts compare as numbers, so 10 is above 9. The "x" becomes NaN, which differs from 0 but is not
// greater, so the result is false.
test.each([
  ['5.0.6', '5.0.6-beta', true],
  ['5.0.6-beta', '5.0.6', false],
  ['5.0.6-beta', '5.0.6-alpha', true],
  ['5.1', '5.0.9', true],
  ['5.0.10', '5.0.9', true],
  ['5.0.6', '5.0.6', false],
  ['4.9', '5', false],
  ['5.x', '5.0', false],
])('%s is newer than %s: %s', (first, second, isNewer) => {
  expect(Util.compareVersions(first, second)).toBe(isNewer);
});

test('builds a query and removes the empty keys from the record', () => {
  const record = { a: 1, b: null, c: 'x y' };
  // The frozen copy takes the path that copies the record first. The space in "x y" stays, because
  // values are not encoded.
  expect(Util.objectToQueryString(Object.freeze({ ...record }))).toBe('a=1&c=x y');
  expect(Util.objectToQueryString(record, true)).toBe('&a=1&c=x y');
  // `record` was not frozen, so the call above deleted `b` from it.
  expect(record).toEqual({ a: 1, c: 'x y' });
  expect(Util.objectToQueryString(null, true)).toBe('');
});

// For a repeated name the last value wins. Text after a second "=" or a second "?" is dropped, so
// "c=3=4" gives "3".
test.each([
  ['x?a=1&b=&c=3=4&a=2', { a: '2', c: '3' }],
  ['x?a=1?b=2', { a: '1' }],
  ['a=1', {}],
])('reads the query of %s', (address, expected) => {
  expect(Util.queryStringToObject(address)).toEqual(expected);
});

test('recognises empty values', () => {
  const empty = [null, undefined, false, 0, NaN, '', {}, []];
  // A key with an undefined value still counts as an entry. Dates and maps have no keys of their
  // own, but only plain objects are judged by their keys.
  const filled = ['0', ' ', [0], { a: undefined }, new Date(), new Map(), () => {}];
  expect(empty.filter((value) => !Util.isEmpty(value))).toEqual([]);
  expect(filled.filter(Util.isEmpty)).toEqual([]);
});

test('filtered records keep the order of their keys', () => {
  const record = { b: 0, a: null, d: '', c: undefined, e: false };
  expect(Object.entries(Util.filterNonNull(record))).toEqual([
    ['b', 0],
    ['d', ''],
    ['e', false],
  ]);
  // The order comes from the record, not from the list, and the unknown key "x" is ignored.
  expect(Object.keys(Util.filteredObject(record, ['d', 'b', 'x']))).toEqual(['b', 'd']);
  // An interface does not fit `Record<string, unknown>`, so this checks that `actionFactory` also
  // accepts such types.
  interface Page {
    page: number;
    retry: boolean;
  }
  const second: Page = { page: 2, retry: true };
  expect(Util.actionFactory('load', second)).toEqual({ type: 'load', page: 2, retry: true });
});

test('plurals and capital letters', () => {
  const night = { singular: 'night', plural: 'nights' };
  // Only counts above 1 use the plural, so 0 gives "night".
  expect(Util.getPluralText(night, 0)).toBe('night');
  expect(Util.getPluralText(night, 1, true)).toBe('1 night');
  expect(Util.getPluralText(night, 2, true)).toBe('2 nights');
  expect(['goa', '', 7, null].map(Util.capitalize)).toEqual(['Goa', '', '', '']);
});

test('an error while opening the store is only logged', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockRejectedValue(new Error('no store'));
  const warn = jest.spyOn(console, 'warn').mockImplementation();

  // This must resolve although `openURL` rejects. Otherwise the test would fail here.
  await Util.openAppReviewsOnStore('ios-reviews', 'android-reviews');

  expect(openURL).toHaveBeenCalledWith('android-reviews');
  expect(warn).toHaveBeenCalledTimes(1);
});

test('debounce runs the last action, even after another render', () => {
  jest.useFakeTimers();
  const done: string[] = [];
  const { result, rerender } = renderHook(Util.useDebounce);

  result.current(() => done.push('first'));
  act(() => jest.advanceTimersByTime(249));
  // The new render returns a new function, which must still find the first timer. That timer would
  // fire 1 ms later, well before the 100 ms below are over.
  rerender({});
  result.current(() => done.push('second'), 100);
  act(() => jest.advanceTimersByTime(100));
  expect(done).toEqual(['second']);

  act(() => jest.advanceTimersByTime(1000));
  expect(done).toEqual(['second']);
});
