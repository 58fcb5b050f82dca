import { selectSearchCardData } from '#/state/search/selectors';
import { canBeBooked, getBookableStay } from '#/state/search/stay';
import { store } from '#/state/store/storeRef';
import { type LinkQuery } from './routes';

const MAX_GUESTS = 15;

/** The dates and guests of a link. What it lacks or has wrong comes from the search card. */
export function readStay({ checkIn, checkOut, guests }: LinkQuery) {
  const card = selectSearchCardData(store.getState());
  return {
    ...getBookableStay(canBeBooked(checkIn) ? { checkIn, checkOut } : card),
    guests: guests ? readGuests(guests) : card.guests || 2,
  };
}

function readGuests(text: string) {
  const guests = parseInt(text, 10);
  return guests >= 1 && guests <= MAX_GUESTS ? guests : MAX_GUESTS;
}
