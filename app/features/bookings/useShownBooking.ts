import { useEffect, useState } from 'react';
import { useBookingChanges } from '#/core/useBookingChanges';
import { selectSelectedBooking } from '#/state/booking/selectors';
import { callFetchBookingDetails, isBooking } from '#/state/booking/slice';
import { useAppDispatch, useAppSelector } from '#/state/store/hooks';

/**
 * Loads a booking, and gives what is known of it so far. The state may still hold the one that was
 * looked at before, and lets this one go while the page slides away.
 */
export function useShownBooking(orderNo = '') {
  const dispatch = useAppDispatch();
  const changes = useBookingChanges();
  const held = useAppSelector(selectSelectedBooking);
  const [last, setLast] = useState(held);
  if (held !== last && isBooking(held, orderNo)) setLast(held);

  useEffect(() => {
    if (orderNo) dispatch(callFetchBookingDetails({ orderNo }));
  }, [dispatch, orderNo, changes]);

  return isBooking(last, orderNo) ? last : undefined;
}
