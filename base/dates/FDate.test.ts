/*
 * Checks how texts and other values are read into FDate, and how the object changes, compares and
 * formats itself. The reading tests go through date() and format the result again, so an invalid
 * date shows up as an empty text. The later tests cover changes in place, cloning and comparisons
 * by moment or by calendar day. Times without an offset are both read and shown in the device's
 * time zone, so the results don't depend on where the tests run.
 */
import { date, DateFormat, DateUnit } from './FDate';

const { API_FORMAT, H_A, HOTEL_CHECK_IN_DATE_FORMAT, TIME_FORMAT_12, TIME_FORMAT_24 } = DateFormat;

// A pattern that covers only the day ignores the rest of the text, so 10:30 becomes 00:00. A
// missing text with a pattern is invalid instead of today.
test.each([
  ['a day', '2026-08-14', undefined, '2026-08-14 00:00'],
  ['a JavaScript date', new Date(2026, 7, 14, 9, 5), undefined, '2026-08-14 09:05'],
  ['another date object', date('2026-08-14'), undefined, '2026-08-14 00:00'],
  ['a server time under a day pattern', '2026-08-14T10:30:00', API_FORMAT, '2026-08-14 00:00'],
  [
    'a day with a time',
    '2026-08-14 01:30 PM',
    `${API_FORMAT} ${TIME_FORMAT_12}`,
    '2026-08-14 13:30',
  ],
  ['a day that does not exist', '2026-02-31', undefined, ''],
  ['no date at all', 'tomorrow', API_FORMAT, ''],
  ['null', null, undefined, ''],
  ['a missing text', undefined, API_FORMAT, ''],
])('reads %s', (_, value, pattern, expected) => {
  expect(date(value, pattern).format('YYYY-MM-DD HH:mm')).toBe(expected);
});

// The pattern expects a space and capitals, so these rows cover hotel texts that lack one or the
// other.
test.each([
  ['12 PM', '12:00'],
  ['12 am', '00:00'],
  ['11am', '11:00'],
  ['2 pm', '14:00'],
  ['2PM', '14:00'],
])('reads the hotel time %s', (time, expected) => {
  expect(date(time, H_A).format(TIME_FORMAT_24)).toBe(expected);
});

test.each(['2024-02-29', '2025-12-31', '2026-03-01'])(
  'a stay date on screen reads back to the same day: %s',
  (day) => {
    const shown = date(day).format(HOTEL_CHECK_IN_DATE_FORMAT);
    // The shown text has no year, so only month and day can match. 29 February survives because
    // such texts are read in a leap year.
    expect(date(shown, HOTEL_CHECK_IN_DATE_FORMAT).format('MM-DD')).toBe(day.slice(5));
  },
);

test('changes itself, but not its clone', () => {
  const moment = date('2026-01-31');
  const earlier = moment.clone();

  // 31 January plus a month is cut to 28 February, and a day less gives the 27th. toBe checks that
  // the same object comes back.
  expect(moment.add(1, DateUnit.MONTH).subtract(1, DateUnit.DAY)).toBe(moment);
  expect(moment.format(API_FORMAT)).toBe('2026-02-27');
  // Month 4 is May. The month is set before the day, although the object names the day first,
  // because February has no 31st.
  expect(moment.set({ date: 31, month: 4 }).format(API_FORMAT)).toBe('2026-05-31');
  expect(earlier.format(API_FORMAT)).toBe('2026-01-31');
});

test('a countdown that has just passed zero shows 23:59:59', () => {
  // Midnight minus 0.4 seconds is 23:59:59.6 on the day before, and formatting cuts off the
  // fraction.
  const clock = date().startOf(DateUnit.DAY).add(-0.4, DateUnit.SECOND);
  expect(clock.format(DateFormat.COMPLETE_TIME)).toBe('23:59:59');
});

test('compares moments, or calendar days when asked for', () => {
  const noon = date('2026-08-14T12:00:00');
  const [day, nextDay] = ['2026-08-14', '2026-08-15'];

  // A plain day means its midnight, which lies before noon; only the comparison by day treats the
  // two as equal.
  expect(noon.isSameOrBefore(day)).toBe(false);
  expect(noon.isSameOrBefore(day, DateUnit.DAY)).toBe(true);
  expect(noon.isSameOrAfter(nextDay, DateUnit.DAY)).toBe(false);
  expect(noon.isBetween(day, nextDay, DateUnit.DAY, '[]')).toBe(true);
  expect(noon.isBetween(day, nextDay, DateUnit.DAY, '(]')).toBe(false);
  expect(date('2026-11-01').diff(date('2026-08-01'), DateUnit.MONTH)).toBe(3);
  // Comparisons with an invalid date are false, whichever side it is on.
  expect(date('unreadable').isBetween(day, nextDay, DateUnit.DAY, '[]')).toBe(false);
  expect(noon.isBetween(day, 'unreadable', DateUnit.DAY, '[]')).toBe(false);
});
