import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { selectBookings } from '#/state/booking/selectors';
import { useAppSelector } from '#/state/store/hooks';

/**
 * Returns a number that changes when bookings may have changed. Use it as an effect dependency to
 * reload bookings, money due or credits. While the page is not focused, the change waits until the
 * guest returns.
 */
export function useBookingChanges() {
  const isFocused = useIsFocused();
  const changes = useAppSelector((state) => selectBookings(state).changes);
  const [followed, setFollowed] = useState(changes);
  if (isFocused && followed !== changes) setFollowed(changes);
  return followed;
}
