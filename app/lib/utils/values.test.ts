import {
  areArraysSameWithValue,
  checkAndConvertToFloat,
  countOccurrences,
  getDataFromKey,
  isEmpty,
  removeEmptyKeys,
  removeFalsyKeys,
} from './values';

test('missing values are empty, 0 and false are not', () => {
  expect([undefined, null, ' ', [], {}].every(isEmpty)).toBe(true);
  expect([0, false, 'a', [0], { a: undefined }].some(isEmpty)).toBe(false);
});

test.each([
  [['rooms', 0, 'title'], 'Suite'],
  [['rooms', 1, 'title'], 'none'],
  [['price'], 'none'],
  ['price', 0],
  ['missing', undefined],
])('reads a record along %s', (key, value) => {
  expect(getDataFromKey({ rooms: [{ title: 'Suite' }], price: 0 }, key, 'none')).toBe(value);
});

test('reads nothing without a key or without a record', () => {
  expect(getDataFromKey('record', [], 'none')).toBe('record');
  expect(getDataFromKey(undefined, 'key', 'none')).toBe('none');
});

test('removes empty keys at every depth', () => {
  const record = { a: ' ', b: 0, c: false, d: { e: null }, f: [{ g: '', h: 1 }], i: {} };
  expect(removeEmptyKeys(record)).toBe(record);
  expect(record).toEqual({ b: 0, c: false, d: {}, f: [{ h: 1 }] });

  removeFalsyKeys(record);
  expect(record).toEqual({ d: {}, f: [{ h: 1 }] });
});

test('lists and numbers', () => {
  expect(areArraysSameWithValue([1, 2], [1, 2])).toBe(true);
  expect(areArraysSameWithValue([1, 2], [2, 1])).toBe(false);
  expect(areArraysSameWithValue([], [])).toBe(false);
  expect(countOccurrences([2, 10, 2, 1])).toEqual([
    [1, 1],
    [2, 2],
    [10, 1],
  ]);
  expect([undefined, '', '12.5 km', 'far'].map(checkAndConvertToFloat)).toEqual([0, 0, 12.5, NaN]);
});
