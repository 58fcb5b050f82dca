import { useEffect } from 'react';
import { AppState } from 'react-native';
import { Utils } from '#/core/constants';
import { useAppStore } from '#/state/store/hooks';
import { fetchSRPData, type SrpState } from './slice';

const MINUTE = 60_000;

/**
 * Loads the prices again if they are out of date when the guest comes back to the results, also
 * from another app.
 */
export function useFreshPrices(isOnShow: boolean) {
  const { dispatch, getState } = useAppStore();
  useEffect(() => {
    if (!isOnShow) return undefined;
    const refresh = () => {
      const { srpReducer } = getState();
      if (!srpReducer.isLoading && areOutdated(srpReducer)) {
        dispatch(fetchSRPData({ refreshData: true, keepsPlace: true }));
      }
    };
    refresh();
    const subscription = AppState.addEventListener('change', refresh);
    return () => subscription.remove();
  }, [dispatch, getState, isOnShow]);
}

/** True if the prices are older than the server allows or, without a limit, from an earlier day. */
function areOutdated({ arrivedAt, timerDetails }: SrpState) {
  const age = (Date.now() - arrivedAt) / MINUTE;
  const { duration } = timerDetails ?? {};
  return duration ? age > duration : Utils.getHotelDay(age / 60) < Utils.getHotelDay();
}
