import { convertDateToEpoch, formatDate, getFormattedDisplayDate, getNextDate } from './dates';

test.each([
  ['2026-08-30', '2026-09-01', 'Sun, 30 Aug', 'Tue, 1 Sep'],
  ['2026-12-30', '2027-01-02', 'Wed, 30 Dec 26', 'Sat, 2 Jan 27'],
  ['2026-12-30', undefined, 'Wed, 30 Dec 26', ''],
])('the stay from %s to %s', (checkIn, checkOut, displayCheckIn, displayCheckOut) => {
  expect(getFormattedDisplayDate(checkIn, checkOut)).toEqual({ displayCheckIn, displayCheckOut });
});

test('days', () => {
  expect(getNextDate('2026-02-28')).toBe('2026-03-01');
  expect(formatDate('2026-08-14', 'ddd, D MMM')).toBe('Fri, 14 Aug');
  expect(formatDate(undefined, 'ddd, D MMM')).toBe('');
  expect(convertDateToEpoch('1970-01-02T00:00:00.900Z')).toBe(86_400);
});
