/*
 * Checks the month list for a range that begins on the last day of May and ends in June.
 */
import { listMonths } from './months';

test('lists whole months, with each day under its weekday', () => {
  const months = listMonths('2026-05-31', '2026-06-09');
  expect(months.map(({ title }) => title)).toEqual(['May 2026', 'June 2026']);
  const [may = []] = months.map(({ weeks }) => weeks);
  // 1 May 2026 is a Friday, so five blanks come first, and 5 + 31 = 36 places need six weeks.
  expect(may).toHaveLength(6);
  expect(may[0]).toEqual(['', '', '', '', '', '2026-05-01', '2026-05-02']);
  expect(may[5]).toEqual(['2026-05-31', '', '', '', '', '', '']);
});
