import { useCallback, useEffect, useRef, useState } from 'react';
import { useBookingChanges } from '#/core/useBookingChanges';
import { selectSelectedBooking } from '#/state/booking/selectors';
import { callFetchBookingDetails, isBooking } from '#/state/booking/slice';
import { useAppDispatch, useAppSelector } from '#/state/store/hooks';

/**
 * Loads a booking, and gives what is known of it so far. The state holds one booking at a time: it
 * is let go while the page still slides away, and another one comes in when it is asked for again.
 */
export function useShownBooking(orderNo?: string) {
  const dispatch = useAppDispatch();
  const changes = useBookingChanges();
  const held = useAppSelector(selectSelectedBooking);
  const [last, setLast] = useState(held);
  const isOwn = !!orderNo && isBooking(held, orderNo);
  if (isOwn && held !== last) setLast(held);

  const load = useCallback(() => {
    if (orderNo) dispatch(callFetchBookingDetails({ orderNo }));
  }, [dispatch, orderNo]);

  useEffect(() => load(), [load, changes]);

  const seen = useRef(held);
  useEffect(() => {
    if (held === seen.current) return;
    seen.current = held;
    // Another booking has taken the place of this one, whose own answer may not have come yet.
    if (held && !isOwn) load();
  }, [held, isOwn, load]);

  return isOwn ? held : last && orderNo && isBooking(last, orderNo) ? last : undefined;
}
