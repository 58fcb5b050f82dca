/*
 * Checks the date helpers with real FDate objects: ranges as lists of texts, time stamps for the
 * hotels, and the results for missing input. The range cases share one table, where the options of
 * each row are spread over the start and end. Expected values are fixed texts, except for today's
 * date, which is computed in the test.
 */
import { DateUtil } from './DateUtil';
import { date, DateFormat, DateUnit } from './FDate';

describe('getDateRange', () => {
  // With a step of 3 from 1 August the cursor reaches 1, 4 and 7 August; the open end then drops
  // the 7th.
  test.each([
    ['a stay', '2026-08-30', '2026-09-01', {}, ['2026-08-30', '2026-08-31', '2026-09-01']],
    ['one day', '2026-08-14', '2026-08-14', {}, ['2026-08-14']],
    ['an end before the start', '2026-08-14', '2026-08-13', {}, []],
    [
      'a step and open ends',
      '2026-08-01',
      '2026-08-07',
      { step: 3, d: '[)' as const },
      ['2026-08-01', '2026-08-04'],
    ],
    [
      'months',
      '2026-08-01',
      '2026-10-01',
      { unit: DateUnit.MONTH, dateFormat: DateFormat.MONTH },
      ['Aug', 'Sep', 'Oct'],
    ],
  ])('lists %s', (_, from, to, options, expected) => {
    const start = date(from);
    expect(DateUtil.getDateRange({ start, end: date(to), ...options })).toEqual(expected);
    // FDate changes itself when days are added, so this fails if the range moves the caller's
    // start instead of a clone.
    expect(start.format(DateFormat.API_FORMAT)).toBe(from);
  });

  test('needs both ends', () => {
    expect(() => DateUtil.getDateRange({ start: date() })).toThrow(
      'Please enter a start and end date to calculate the range',
    );
  });
});

test("a time stamp is in India's time zone", () => {
  const { API_FORMAT, TIME_FORMAT_12 } = DateFormat;
  // The next-day flag moves 31 August to 1 September, while 11:30 PM stays 23:30 under the Indian
  // offset.
  const stamp = DateUtil.getTimeStamp('2026-08-31', API_FORMAT, '11:30 PM', TIME_FORMAT_12, true);

  expect(stamp).toBe('2026-09-01T23:30:00+05:30');
  expect(DateUtil.getTimeStamp('2026-08-31', API_FORMAT, '', TIME_FORMAT_12)).toBeNull();
});

test('missing values become an empty text, null or today', () => {
  expect(DateUtil.formattedDate(null)).toBe('');
  expect(DateUtil.formattedTime('')).toBe('');
  expect(DateUtil.getApiTimeFormat('')).toBeNull();
  expect(DateUtil.getApiDateFormat()).toBe(date().format(DateFormat.API_FORMAT));
});
