import { useEffect, useState } from 'react';
import { useBookingChanges } from '#/core/useBookingChanges';
import { selectSelectedBooking } from '#/state/booking/selectors';
import { callFetchBookingDetails, isBooking } from '#/state/booking/slice';
import { useAppDispatch, useAppSelector } from '#/state/store/hooks';

/**
 * Loads a booking, and returns the newest record that the app has of it. The hook keeps its own
 * copy, because the store may contain another booking. The store is also cleared while this page is
 * still closing.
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
