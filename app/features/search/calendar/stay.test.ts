import { chooseStay } from './stay';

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
