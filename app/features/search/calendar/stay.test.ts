import { chooseStay, startStay } from './stay';

const both = { checkIn: '2026-05-10', checkOut: '2026-05-12' };
const arrival = { ...both, isChoosingCheckOut: false };
const departure = { ...both, isChoosingCheckOut: true };

test.each([
  ['the arrival', arrival, '2026-05-20', '2026-05-20', ''],
  ['the departure', departure, '2026-06-01', '2026-05-10', '2026-06-01'],
  ['the departure on the arrival', departure, '2026-05-10', '2026-05-10', ''],
  ['the departure before the arrival', departure, '2026-05-03', '2026-05-03', ''],
])('a day for %s', (_, stay, day, checkIn, checkOut) => {
  // Whatever is missing now is asked for next.
  const isChoosingCheckOut = checkOut === '';
  expect(chooseStay(stay, { day })).toEqual({ checkIn, checkOut, isChoosingCheckOut });
});

test.each([
  ['as it is', '2026-05-10', '2026-05-12', '2026-05-10', '2026-05-12'],
  ['ending before it begins', '2026-05-10', '2026-05-10', '2026-05-10', '2026-05-11'],
  ['without an end', '2026-05-31', undefined, '2026-05-31', '2026-06-01'],
  ['begun while the app stayed open', '2026-05-01', '2026-05-02', '2026-05-02', '2026-05-03'],
])('a stay %s', (_, startDate, endDate, checkIn, checkOut) => {
  expect(startStay('2026-05-02', startDate, endDate)).toMatchObject({ checkIn, checkOut });
});
