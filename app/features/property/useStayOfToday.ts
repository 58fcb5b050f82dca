import { useEffect } from 'react';
import { selectIsMetaDataAvailable } from '#/state/property/selectors';
import { selectHasStayPassed } from '#/state/property/stay';
import { useAppSelector, useAppStore } from '#/state/store/hooks';
import { canStartPayment, moveStayOn } from '../checkout';

/** If a page is open overnight, this hook moves the stay to today and shows the new price. */
export function useStayOfToday(isOnShow: boolean) {
  const store = useAppStore();
  // Until this hotel has a price, the store may hold the price of the previous hotel.
  const isPriced = useAppSelector(selectIsMetaDataAvailable) && isOnShow;
  const hasPassed = useAppSelector(selectHasStayPassed);

  useEffect(() => {
    // Don't change the stay while a payment for it is running.
    if (isPriced && hasPassed && canStartPayment(store.getState())) moveStayOn(store);
  }, [store, isPriced, hasPassed]);
}
