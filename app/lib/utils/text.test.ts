import { extractFirstAndLastName, splitFullName } from './names';
import { getPaymentTypeLabels } from './paymentLabels';
import { capitalizeString, convertPriceToLocaleString, formatValue, removeHtmlTags } from './text';

test.each([
  [999, '999'],
  [100000, '100,000'],
  ['1234567', '1,234,567'],
  [1234.5678, '1,234.5678'],
  [0, 0],
  ['', ''],
])('the price %s is written as %s', (price, text) => {
  expect(convertPriceToLocaleString(price)).toBe(text);
});

test('formats words', () => {
  expect(capitalizeString('couple-friendly-stay', '-')).toBe('Couple-Friendly-Stay');
  expect([0, 1, '1', 2].map((count) => formatValue(count, 'night'))).toEqual([
    '0 nights',
    '1 night',
    '1 night',
    '2 nights',
  ]);
  expect(removeHtmlTags('Earn <b>200</b> credits<br/> <i')).toBe('Earn 200 credits ');
});

test('names are split at their first space', () => {
  expect(splitFullName('  Mira  Anne   Rao ')).toEqual({ firstName: 'Mira', lastName: 'Anne Rao' });
  expect(extractFirstAndLastName(' Mira  Rao ')).toEqual({ firstName: 'Mira', lastName: ' Rao' });
  for (const split of [splitFullName, extractFirstAndLastName]) {
    expect(split('Mira')).toEqual({ firstName: 'Mira', lastName: '' });
    expect(split(' ')).toEqual({ firstName: '', lastName: '' });
  }
});

test('a payment link has the labels for its kind', () => {
  expect(getPaymentTypeLabels('FULL_LINK_NO_WAIVER', 4000, 0).heading).toBe('Pay ₹4,000');
  expect(getPaymentTypeLabels('PART_LINK', 2500, 1500)).toEqual({
    heading: 'Pay only ₹2,500',
    description: 'and pay balance ₹1,500 at the hotel',
    buttonLabel: 'Part Pay',
  });
});
