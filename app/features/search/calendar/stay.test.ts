/*
 * Checks what pressing a day does to a complete stay, depending on which of its two dates is being
 * chosen.
 */
import { chooseStay } from './stay';

const both = { checkIn: '2026-05-10', checkOut: '2026-05-12' };
const arrival = { ...both, isChoosingCheckOut: false };
const departure = { ...both, isChoosingCheckOut: true };

test.each([
  ['the check-in', arrival, '2026-05-20', '2026-05-20', ''],
  ['the check-out', departure, '2026-06-01', '2026-05-10', '2026-06-01'],
  ['the check-out, on the check-in day,', departure, '2026-05-10', '2026-05-10', ''],
  ['the check-out, before the check-in,', departure, '2026-05-03', '2026-05-03', ''],
])('choosing %s', (_, stay, day, checkIn, checkOut) => {
  // The missing date is the next one to choose.
  const isChoosingCheckOut = checkOut === '';
  // A check-out must be later than the check-in. So 10 May, or any earlier day, becomes a new
  // check-in and empties the check-out.
  expect(chooseStay(stay, { day })).toEqual({ checkIn, checkOut, isChoosingCheckOut });
});
