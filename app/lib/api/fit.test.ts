import { ServerErrorType } from '@tarvilo/base';
import {
  amount,
  asItCame,
  byKey,
  count,
  fit,
  flag,
  id,
  maybe,
  needed,
  oneOf,
  optional,
  text,
} from './fit';

beforeEach(() => {
  jest.spyOn(console, 'warn').mockImplementation();
});

const friend = { name: needed(text), notes: [text] };
const nothing: unknown[] = [undefined, null, {}, [], true];

test.each([
  ['text', text, [...nothing, '', 'a', 7], ['', '', '', '', '', '', 'a', '7']],
  ['count', count, [...nothing, '', 'a', 0, '1,200.5'], [0, 0, 0, 0, 0, 0, 0, 0, 1200.5]],
  ['amount', amount, [null, 'a', NaN, 0, '0', '75'], [undefined, undefined, undefined, 0, 0, 75]],
  [
    'flag',
    flag,
    [null, {}, 0, 1, '0', 'false', 'true'],
    [false, false, false, true, false, false, true],
  ],
  ['maybe', maybe(text), [null, {}, '', 'a'], [undefined, undefined, '', 'a']],
  ['oneOf', oneOf({ A: 'a', B: 'b' }), ['a', 'c', null], ['a', undefined, undefined]],
  ['asItCame', asItCame(), [null, 0, 'a'], [undefined, 0, 'a']],
  ['id', id, [7, '7'], [7, '7']],
  ['a list', [text], [null, {}, 'a', [null, {}, '', 7]], [[], [], [], ['7']]],
  ['a list of records', [friend], [[null, 'a', {}, { name: 'A' }]], [[{ name: 'A', notes: [] }]]],
  ['byKey', byKey(count), [null, [1], { a: null, b: '2' }], [{}, {}, { b: 2 }]],
  [
    'a record',
    { a: text, b: { c: count } },
    [null, [], { b: null }],
    Array(3).fill({ a: '', b: { c: 0 } }),
  ],
])('%s', (_, shape, given, expected) => {
  expect(given.map((value) => fit(shape, value))).toEqual(expected);
});

test('keeps fields that are not in the shape, and adds none that the answer lacks', () => {
  const guest = fit(optional({ name: text, city: text, tier: text }), {
    name: 'A',
    city: null,
    more: 1,
  });
  expect(guest).toEqual({ name: 'A', more: 1 });
  expect({ city: 'Goa', tier: 'Gold', ...guest }).toMatchObject({ city: undefined, tier: 'Gold' });
});

test.each([undefined, null, {}, { data: null }, { data: [] }, { data: { name: '' } }])(
  'an answer like %j throws if its data is needed',
  (answer) => {
    expect(() => fit({ data: needed(friend) }, answer)).toThrow(
      expect.objectContaining({ data: { type: ServerErrorType.DATA_ERROR } }),
    );
  },
);
