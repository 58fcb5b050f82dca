import { type Dispatch } from '@reduxjs/toolkit';
import { selectStay } from '#/state/property/stay';
import { selectLastSearchedData, selectSearchCardData } from '#/state/search/selectors';
import { updateLastSearchData, updateSearchCardData } from '#/state/search/slice';
import { canBeBooked, getBookableStay, MAX_GUESTS } from '#/state/search/stay';
import { store } from '#/state/store/storeRef';
import { type LinkQuery } from './routes';

/** If the guest could not choose a link's number of guests in the app, this number replaces it. */
const LARGE_PARTY = 15;

/**
 * Returns the dates and guests of a link. If the dates are missing or cannot be booked, it returns
 * the dates of the search card. If the guests are missing, it returns the guests of the search
 * card.
 */
export function readStay({ checkIn, checkOut, guests }: LinkQuery) {
  const card = selectSearchCardData(store.getState());
  return {
    ...getBookableStay(canBeBooked(checkIn) ? { checkIn, checkOut } : card),
    guests: guests ? readGuests(guests) : card.guests || 2,
  };
}

/** Returns the current dates and guests, for the query of a link. */
export function getStayQuery() {
  const { checkIn, checkOut, guests } = selectStay(store.getState());
  return { checkIn, checkOut, guests };
}

/**
 * Makes the dates and guests of a link the current search. If the link contains rooms
 * (`occupancy`), the number of guests is the sum of the guests in these rooms.
 */
export function showStay(
  stay: ReturnType<typeof readStay>,
  occupancy: string[] | undefined,
  dispatch: Dispatch,
) {
  const search = { ...stay, guests: countGuests(occupancy) || stay.guests };
  dispatch(updateLastSearchData({ ...selectLastSearchedData(store.getState()), ...search }));
  dispatch(updateSearchCardData(search));
}

export function countGuests(occupancy: string[] = []) {
  return occupancy.reduce((sum, guests) => sum + (parseInt(guests, 10) || 0), 0);
}

function readGuests(text: string) {
  const guests = parseInt(text, 10);
  return guests >= 1 && guests <= MAX_GUESTS ? guests : LARGE_PARTY;
}
