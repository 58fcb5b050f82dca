/*
 * Checks which dates `getBookableStay` returns for future, past, missing and unreadable dates,
 * with the clock stopped at one moment of the night.
 */
import { date } from '@tarvilo/base';
import { getBookableStay } from './stay';

beforeEach(() => {
  // At this moment it is 14 August in India but still 13 August, 20:00, in UTC.
  jest.useFakeTimers({ now: new Date('2026-08-14T01:30+05:30') });
});

// Each row has a name, the given dates, the grace hour and the expected dates. At 01:30 a grace
// hour of 2 still allows 13 August, but 0 does not.
test.each([
  ['in the future', '2026-09-01', '2026-09-04', 0, '2026-09-01', '2026-09-04'],
  ['in the date format of links', '2027-2-5', '2027-2-10', 0, '2027-02-05', '2027-02-10'],
  ['that ends on its first day', '2026-08-31', '2026-08-31', 0, '2026-08-31', '2026-09-01'],
  ['that began last night', '2026-08-13', '2026-08-14', 0, '2026-08-14', '2026-08-15'],
  [
    'that began last night, before the grace hour',
    '2026-08-13',
    '2026-08-14',
    2,
    '2026-08-13',
    '2026-08-14',
  ],
  ['that began earlier', '2026-08-12', '2026-08-17', 2, '2026-08-14', '2026-08-17'],
  ['without dates', undefined, undefined, 2, '2026-08-14', '2026-08-15'],
  ['with invalid dates', 'soon', 'later', 0, '2026-08-14', '2026-08-15'],
])('a stay %s', (_, checkIn, checkOut, graceHour, from, to) => {
  const stay = getBookableStay({ checkIn, checkOut }, graceHour);
  expect(stay).toMatchObject({ checkIn: from, checkOut: to });
  expect(stay.displayCheckIn).toContain(date(from).format('ddd, D MMM'));
});
