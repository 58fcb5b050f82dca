import { Toast } from '@tarvilo/base';
import { put, select } from 'typed-redux-saga';
import { CONSTANTS } from '#/state/property/constants';
import { selectPdpData, selectRoomTypeMeta, selectShownHotel } from '#/state/property/selectors';
import { updateUiState } from '#/state/property/slice';
import { type PdpStackEntry, type PropertyPrice } from '#/state/property/types';

const LONG_ENOUGH_TO_READ = 6000;

const getChosenPlans = (roomTypes: PropertyPrice['roomTypeMeta'] = {}) =>
  Object.values(roomTypes).flatMap(({ roomTypeId, roomTypeTitle, ratePlans }) =>
    ratePlans
      .filter(({ occupancy = [] }) => occupancy.length > 0)
      .map(({ description, occupancy = [], ratePlanCode }) => ({
        key: `${roomTypeId} ${ratePlanCode} ${occupancy.length}`,
        name: `${occupancy.length} × ${[roomTypeTitle, description].filter(Boolean).join(', ')}`,
      })),
  );

/** The chosen room types and rate plans with their number of rooms, as a text for comparisons. */
export const readChosenRooms = (roomTypes?: PropertyPrice['roomTypeMeta']) =>
  getChosenPlans(roomTypes)
    .map(({ key }) => key)
    .sort()
    .join();

/**
 * For each hotel, the rooms that the guest has chosen. The entry is deleted when the hotel replaces
 * these rooms.
 */
const ownRooms = new WeakMap<PdpStackEntry, string>();

export function* noteOwnRooms() {
  const hotel = yield* select(selectShownHotel);
  if (hotel) ownRooms.set(hotel, readChosenRooms(yield* select(selectRoomTypeMeta)));
}

/**
 * Compares the chosen rooms with the guest's own rooms, or with `before`. If the hotel has replaced
 * them, the page scrolls to the new rooms and a toast shows the reasons. While no room is free,
 * this function does nothing, because a later call compares again.
 */
export function* tellIfReplaced(reasons: (string | false | undefined)[], before?: string) {
  const hotel = yield* select(selectShownHotel);
  const { available, roomTypeMeta, soldOut } = (yield* select(selectPdpData)).data;
  const expected = before || (hotel && ownRooms.get(hotel));
  const isClosed = soldOut || available === false;
  if (!hotel || !expected || isClosed || readChosenRooms(roomTypeMeta) === expected) return;
  ownRooms.delete(hotel);
  const names = getChosenPlans(roomTypeMeta).map(({ name }) => name);
  yield* put(updateUiState({ areRoomsReplaced: true }));
  const message = [...reasons, CONSTANTS.NOW_CHOSEN(names.join('; '))].filter(Boolean).join('\n');
  Toast.show(message, true, LONG_ENOUGH_TO_READ);
}
