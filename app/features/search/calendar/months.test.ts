import { listMonths } from './months';

test('weeks with days to choose, each day under its weekday', () => {
  const [may, june, ...others] = listMonths('2026-05-27', '2026-06-09');
  expect(may).toEqual({
    title: 'May 2026',
    weeks: [
      [
        '2026-05-24',
        '2026-05-25',
        '2026-05-26',
        '2026-05-27',
        '2026-05-28',
        '2026-05-29',
        '2026-05-30',
      ],
      ['2026-05-31', '', '', '', '', '', ''],
    ],
  });
  expect(june?.weeks.map(([sunday]) => sunday)).toEqual(['', '2026-06-07']);
  expect(others).toEqual([]);
});
