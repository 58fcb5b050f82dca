import { useEffect } from 'react';
import { selectIsMetaDataAvailable } from '#/state/property/selectors';
import { selectHasStayPassed } from '#/state/property/stay';
import { useAppSelector, useAppStore } from '#/state/store/hooks';
import { canStartPayment, moveStayOn } from '../checkout';

/** A page that is left open overnight shows the price of the stay that can be had. */
export function useStayOfToday(isOnShow: boolean) {
  const store = useAppStore();
  // Until its own price is there, the state holds that of a hotel that was open before.
  const isPriced = useAppSelector(selectIsMetaDataAvailable) && isOnShow;
  const hasPassed = useAppSelector(selectHasStayPassed);

  useEffect(() => {
    // A payment that is under way goes on with the stay that it began with.
    if (isPriced && hasPassed && canStartPayment(store.getState())) moveStayOn(store);
  }, [store, isPriced, hasPassed]);
}
