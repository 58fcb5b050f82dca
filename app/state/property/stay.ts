import { type RoomTypeMeta } from '#/lib/utils/roomTypeMeta';
import { getRoomTypeTitleByRoomTypeId, processRooms } from '#/lib/utils/roomTypes';
import { type SearchCardRecord } from '../search/types';

/** The stay that is priced: what was searched for, or else what the search card offers. */
export const getStay = (lastSearch: SearchCardRecord, card: SearchCardRecord) => ({
  checkIn: lastSearch.checkIn || card.checkIn,
  checkOut: lastSearch.checkOut || card.checkOut,
  guests: lastSearch.guests || card.guests,
});

/** The names of the chosen room types, as analytics want them. */
export function getChosenRoomTypes(roomTypeMeta: RoomTypeMeta = {}) {
  const ids = processRooms(roomTypeMeta).map(({ roomTypeId }) => roomTypeId);
  return getRoomTypeTitleByRoomTypeId(roomTypeMeta, ids).join(' | ');
}
