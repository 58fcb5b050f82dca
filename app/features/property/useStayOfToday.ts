import { useEffect } from 'react';
import { AppState } from 'react-native';
import { useAppStore } from '#/state/store/hooks';
import { canStartPayment, moveStayOn } from '../checkout';

/** Phones keep pages open overnight: whoever comes back sees the price of the stay that can be had. */
export function useStayOfToday(isOnShow: boolean) {
  const store = useAppStore();

  useEffect(() => {
    if (!isOnShow) return undefined;
    const subscription = AppState.addEventListener('change', (appState) => {
      // A payment that is approved in another app goes on with the stay that it began with.
      if (appState === 'active' && canStartPayment(store.getState())) moveStayOn(store);
    });
    return () => subscription.remove();
  }, [store, isOnShow]);
}
