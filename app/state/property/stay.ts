import { type RoomTypeMeta } from '#/lib/utils/roomTypeMeta';
import { getRoomTypeTitleByRoomTypeId, processRooms } from '#/lib/utils/roomTypes';
import { selectGraceHour } from '../home/selectors';
import { canBeBooked, getBookableStay } from '../search/stay';
import { type RootState } from '../store/rootState';

/**
 * The stay for which the app shows prices and books rooms. It comes from the last search. If a
 * field is missing there, it comes from the search card. If the page was open overnight, the stay
 * moves to today.
 */
export function selectStay(state: RootState) {
  const { lastSearchedData: search, searchCardData: card } = state.searchReducer;
  const days = {
    checkIn: search.checkIn || card.checkIn,
    checkOut: search.checkOut || card.checkOut,
  };
  const { checkIn, checkOut } = getBookableStay(days, selectGraceHour(state));
  return { checkIn, checkOut, guests: search.guests || card.guests };
}

/** True if the guest has searched for other dates since the price was loaded. */
export function selectIsPriceOutdated(state: RootState) {
  const { checkIn, checkOut } = state.pdpReducer.data;
  const search = state.searchReducer.lastSearchedData;
  if (!checkIn || (checkIn === search.checkIn && checkOut === search.checkOut)) return false;
  const priced = getBookableStay({ checkIn, checkOut }, selectGraceHour(state));
  const stay = selectStay(state);
  return priced.checkIn !== stay.checkIn || priced.checkOut !== stay.checkOut;
}

/** True if the page was left open overnight, so that its stay can no longer be booked. */
export function selectHasStayPassed(state: RootState) {
  const { checkIn } = state.pdpReducer.data;
  return !!checkIn && !canBeBooked(checkIn, selectGraceHour(state));
}

/** The names of the chosen room types, for analytics. */
export function getChosenRoomTypes(roomTypeMeta: RoomTypeMeta = {}) {
  const ids = processRooms(roomTypeMeta).map(({ roomTypeId }) => roomTypeId);
  return getRoomTypeTitleByRoomTypeId(roomTypeMeta, ids).join(' | ');
}
