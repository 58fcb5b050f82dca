import { Toast } from '@tarvilo/base';
import { selectMaxRoomCount, selectTotalRoomCount } from '#/state/property/selectors';
import { type RootState } from '#/state/store/rootState';

/** Returns true if the guest can add another room. Otherwise shows a toast with the reason. */
export function canAddRoom(chosen: number, free: number, state: RootState) {
  const mostRooms = selectMaxRoomCount(state);
  if (chosen >= free) {
    Toast.show(`Maximum ${free} rooms allowed`, true);
    return false;
  }
  if (mostRooms && (selectTotalRoomCount(state) ?? 0) >= mostRooms) {
    Toast.show(`Maximum ${mostRooms} rooms in total allowed per booking`, true);
    return false;
  }
  return true;
}
