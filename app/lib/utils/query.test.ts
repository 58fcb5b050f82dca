import {
  decodeUrlObjectKey,
  generateURL,
  objectToQueryString,
  pathFromQueryString,
  queryStringToObject,
} from './query';

test('builds a query without empty values, and removes them from the record', () => {
  const parameters = { page: 0, tab: '', ids: [1, 2], lists: [], exact: false, place: 'A & B' };

  expect(generateURL('user/bookings', Object.freeze({ ...parameters }))).toBe(
    'user/bookings?page=0&ids=1,2&exact=false&place=A & B',
  );
  expect(objectToQueryString(parameters, true)).toBe('&page=0&ids=1,2&exact=false&place=A & B');
  expect(Object.keys(parameters)).toEqual(['page', 'ids', 'exact', 'place']);
  expect(generateURL('user/bookings', { tab: null })).toBe('user/bookings');
});

test.each([
  ['srp?utm_source=app&flag', { utm_source: 'app', flag: undefined }],
  ['srp?a=1&a=2=3&b=%20?c=4', { a: '2', b: '%20' }],
  ['srp?', {}],
  ['srp', {}],
])('reads the query of %s', (address, query) => {
  expect(queryStringToObject(address)).toEqual(query);
  expect(pathFromQueryString(address)).toBe('srp');
});

test('decodes keys, not values', () => {
  expect(decodeUrlObjectKey({ 'rooms%5B%5D': '%20' })).toEqual({ 'rooms[]': '%20' });
  expect(() => decodeUrlObjectKey({ '%': '' })).toThrow(URIError);
});
