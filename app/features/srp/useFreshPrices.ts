import { useEffect } from 'react';
import { AppState } from 'react-native';
import { Utils } from '#/core/constants';
import { useAppStore } from '#/state/store/hooks';
import { fetchSRPData, type SrpState } from './slice';

const MINUTE = 60_000;

/** A guest who comes back to the results, also from another app, is not to read prices of the past. */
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

/** The server says for how long its prices stand. Without a word they do until the night is over. */
function areOutdated({ arrivedAt, timerDetails }: SrpState) {
  const age = (Date.now() - arrivedAt) / MINUTE;
  const { duration } = timerDetails ?? {};
  return duration ? age > duration : Utils.getHotelDay(age / 60) < Utils.getHotelDay();
}
