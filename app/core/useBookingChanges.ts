import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { selectBookings } from '#/state/booking/selectors';
import { useAppSelector } from '#/state/store/hooks';

/**
 * Counts the changes of bookings that this page is to follow. What shows bookings, money due or
 * credits loads anew with each: at once while it is on show, else when the guest comes back to it.
 */
export function useBookingChanges() {
  const isFocused = useIsFocused();
  const changes = useAppSelector((state) => selectBookings(state).changes);
  const [followed, setFollowed] = useState(changes);
  if (isFocused && followed !== changes) setFollowed(changes);
  return followed;
}
