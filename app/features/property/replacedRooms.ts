import { Toast } from '@tarvilo/base';
import { put, select } from 'typed-redux-saga';
import { CONSTANTS } from '#/state/property/constants';
import { selectRoomTypeMeta } from '#/state/property/selectors';
import { updateUiState } from '#/state/property/slice';
import { type PropertyPrice } from '#/state/property/types';

const LONG_ENOUGH_TO_READ = 6000;

const getChosenPlans = (roomTypes: PropertyPrice['roomTypeMeta'] = {}) =>
  Object.values(roomTypes).flatMap(({ roomTypeId, roomTypeTitle, ratePlans }) =>
    ratePlans
      .filter(({ occupancy = [] }) => occupancy.length > 0)
      .map(({ description, ratePlanCode }) => ({
        key: `${roomTypeId} ${ratePlanCode}`,
        name: [roomTypeTitle, description].filter(Boolean).join(', '),
      })),
  );

/** The chosen room types and rate plans, to compare them. How many rooms there are doesn't matter. */
export const readChosenRooms = (roomTypes?: PropertyPrice['roomTypeMeta']) =>
  getChosenPlans(roomTypes)
    .map(({ key }) => key)
    .sort()
    .join();

/** If the hotel has chosen other rooms than those of before, shows them to the guest and says why. */
export function* tellIfReplaced(before: string, reasons: (string | false | undefined)[]) {
  const roomTypes = yield* select(selectRoomTypeMeta);
  if (readChosenRooms(roomTypes) === before) return;
  const names = getChosenPlans(roomTypes).map(({ name }) => name);
  yield* put(updateUiState({ areRoomsReplaced: true }));
  const message = [...reasons, CONSTANTS.NOW_CHOSEN(names.join('; '))].filter(Boolean).join('\n');
  Toast.show(message, true, LONG_ENOUGH_TO_READ);
}
