/*
 * Checks the helpers for money, words, statuses, records, taps and layout against fixed examples.
 * Some tables call the helper while the table is built, so an exception there stops the file from
 * loading instead of failing one case. The other tables pass the input on and call the helper
 * inside the test.
 */
import { Dimensions } from 'react-native';
import { ConsumerUtils } from './consumerUtils';
import { dialogBoxStyle } from './layout';
import { formattedPrice, getRepString } from './money';
import { getDataFromKey, isEmpty } from './records';
import { getStatusObject } from './status';
import { isMutuallyExclusiveClick } from './taps';
import { tID } from './testId';
import { getPluralText } from './words';

// By default a fraction goes up, so 1234.01 gives 1,235. With false as third argument 450.34 gives
// 450. An amount that rounds to zero keeps no minus sign.
test.each([
  [formattedPrice(123456), '₹1,23,456'],
  [formattedPrice(1234.01), '₹1,235'],
  [formattedPrice(-0.2), '₹0'],
  [formattedPrice(-0.2, 0, false), '₹0'],
  [formattedPrice(-0.001, 2, false), '₹0.00'],
  [formattedPrice(-0.5, 1, false), '₹-0.5'],
  [formattedPrice(null), '₹0'],
  [formattedPrice(99, 0, true, false), '99'],
  [formattedPrice('450.34', 2, false), '₹450.34'],
  [formattedPrice(450.5, 2, false), '₹450.50'],
  [formattedPrice(450, 2, false), '₹450'],
  [formattedPrice(1234567.891, 2, false), '₹12,34,567.89'],
  [formattedPrice(450.34, 0, false), '₹450'],
  [formattedPrice('abc'), 'abc'],
  [formattedPrice(undefined), undefined],
])('an amount is written as %s', (written, expected) => {
  expect(written).toBe(expected);
});

// Extra digits are cut off, so 1999 gives 1.9K and not 2.0K. Exactly 100000 still counts in K; L
// begins just above it.
test.each([
  [undefined, ''],
  [999.4, '₹1,000'],
  [1000, '₹1.0K'],
  [1999, '₹1.9K'],
  [99999, '₹99.9K'],
  [100000, '₹100.0K'],
  [100001, '₹1.0L'],
  [10000000, '₹100.0L'],
  ['123456789', '₹12.3Cr'],
  [-5000, '₹-5,000'],
])('%s in short is %s', (amount, short) => {
  expect(getRepString(amount)).toBe(short);
});

// Zero comes back as a number, not as text, and `toBe` would notice the difference.
test.each([
  [0, 0],
  [1234567, '1,234,567'],
  [1234.56789, '1,234.56789'],
  ['Pay 12500', 'Pay 12,500'],
  ['Rs.12500', 'Rs.12,500'],
])('%s with commas is %s', (amount, text) => {
  expect(ConsumerUtils.convertPriceToLocaleString(amount)).toBe(text);
});

test.each([
  ['NO_SHOW', { value: 'No show', textColor: '#d65656', bgColor: '#d656561a' }],
  ['APPROVAL_PENDING', { value: 'Approval_pending', textColor: '#1aae72', bgColor: '#1aae721a' }],
])('the status %s has its label and colours', (key, look) => {
  expect(getStatusObject(key)).toEqual({ key, ...look });
});

test.each([
  [getPluralText(2, 'claim', true, true), '2 claimS'],
  [getPluralText(0, 'guest'), 'guest'],
  [getPluralText(3, ' View receipt'), ' View receipts'],
  [getPluralText(3, ''), ''],
])('the singular or plural of a word: "%s"', (text, expected) => {
  expect(text).toBe(expected);
});

test('recognises empty values', () => {
  expect([undefined, null, false, 0, '', {}, []].every(isEmpty)).toBe(true);
  // A date has no keys of its own, but it is not a plain object, so it counts as filled.
  expect([' ', 7, true, { a: undefined }, [0], new Date()].some(isEmpty)).toBe(false);
});

test('reads a value at a path of keys', () => {
  const trip = { actions: [{ type: 'CANCEL' }], title: undefined, rooms: 0 };
  expect(getDataFromKey(trip, ['actions', '0', 'type'], false)).toBe('CANCEL');
  expect(getDataFromKey(trip, ['actions', '1', 'type'], false)).toBe(false);
  // With a path, the falsy 0 gives way to the fallback. The single key below returns its undefined
  // as it is.
  expect(getDataFromKey(trip, ['rooms'], 'x')).toBe('x');
  expect(getDataFromKey(trip, 'title', 'x')).toBeUndefined();
  expect(getDataFromKey(trip, [])).toBe(trip);
  expect(getDataFromKey({}, 'title', 'x')).toBe('x');
});

test('every tap starts the waiting time again', () => {
  const now = jest.spyOn(Date, 'now');
  // The tap at 10,300 is 300 ms after the accepted one but only 150 ms after the refused one, so
  // it is refused too. The last comes 250 ms later and passes.
  const answers = [10_000, 10_150, 10_300, 10_550].map((time) => {
    now.mockReturnValue(time);
    return isMutuallyExclusiveClick();
  });
  expect(answers).toEqual([true, false, false, true]);
  // Gives later tests the real clock again.
  now.mockRestore();
});

test('a dialog takes a part of the window, and a test id contains the name of the application', () => {
  const { height } = Dimensions.get('window');
  expect(dialogBoxStyle(0.6).maxHeight).toBeCloseTo(height * 0.6);
  // The expected prefix shows that the import resolves to the Android variant here.
  expect(tID('button-filterTag')).toBe('unknown:id/button-filterTag');
  expect(tID('')).toBeUndefined();
});
