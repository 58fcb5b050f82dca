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

/** The server may limit how long prices are valid, in minutes. Otherwise they are for that day. */
function areOutdated({ arrivedAt, timerDetails }: SrpState) {
  const age = (Date.now() - arrivedAt) / MINUTE;
  const { duration } = timerDetails ?? {};
  return duration ? age > duration : Utils.getHotelDay(age / 60) < Utils.getHotelDay();
}
