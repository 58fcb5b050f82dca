import { useEffect } from 'react';
import { AppState } from 'react-native';
import { updateStateDetails } from '#/state/property/slice';
import { selectHasStayPassed } from '#/state/property/stay';
import { useAppStore } from '#/state/store/hooks';
import { canStartPayment } from '../checkout';

/** Phones keep pages open overnight: whoever comes back sees the price of the stay that can be had. */
export function useStayOfToday(isOnShow: boolean) {
  const { dispatch, getState } = useAppStore();

  useEffect(() => {
    if (!isOnShow) return undefined;
    const subscription = AppState.addEventListener('change', (appState) => {
      // A payment that is approved in another app goes on with the stay that it began with.
      if (appState !== 'active' || !canStartPayment(getState())) return;
      if (selectHasStayPassed(getState())) dispatch(updateStateDetails());
    });
    return () => subscription.remove();
  }, [dispatch, getState, isOnShow]);
}
