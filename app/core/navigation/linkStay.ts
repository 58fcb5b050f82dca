import { date, DateUnit } from '@tarvilo/base';
import { selectSearchCardData } from '#/state/search/selectors';
import { store } from '#/state/store/storeRef';
import { getNextDate, isSameOrAfterToday } from '#/lib/utils/dates';
import { type LinkQuery } from './routes';

const MAX_GUESTS = 15;

/** The dates and guests of a link. What it lacks or has wrong comes from the search card. */
export function readStay({ checkIn, checkOut, guests }: LinkQuery) {
  const card = selectSearchCardData(store.getState());
  return {
    ...readDates(checkIn, checkOut, card),
    guests: guests ? readGuests(guests) : card.guests || 2,
  };
}

interface Dates {
  checkIn?: string;
  checkOut?: string;
}

function readDates(checkIn: string | undefined, checkOut: string | undefined, card: Dates): Dates {
  if (!isSameOrAfterToday(checkIn)) return { checkIn: card.checkIn, checkOut: card.checkOut };
  const isTooEarly = !checkOut || date(checkOut).isSameOrBefore(checkIn, DateUnit.DAY);
  return { checkIn, checkOut: isTooEarly ? getNextDate(checkIn) : checkOut };
}

function readGuests(text: string) {
  const guests = parseInt(text, 10);
  return guests >= 1 && guests <= MAX_GUESTS ? guests : MAX_GUESTS;
}
