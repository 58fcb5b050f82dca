import { Toast } from '@tarvilo/base';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Color } from '#/core/constants';
import { LoaderSize, LoadingSpinner } from '#/core/components';
import { NavigationService, SCREENS } from '#/core/navigation';
import { useRouteParams } from '#/core/navigation/useRouteParams';
import { selectErrorInfo } from '#/state/app/selectors';
import { selectBookings } from '#/state/booking/selectors';
import { callFetchBookingDetails } from '#/state/booking/slice';
import { useAppSelector } from '#/state/store/hooks';
import { BookingContent } from './BookingContent';
import { BookingDetailsError } from './components/BookingDetailsError';
import { getUnknownFailure } from './unknownFailure';
import { useShownBooking } from './useShownBooking';

/** The page of one booking. */
export default function BookingDetails() {
  const { orderNo } = useRouteParams<'BookingDetails'>() ?? {};
  const booking = useShownBooking(orderNo);
  const errorInfo = useAppSelector(selectErrorInfo);
  const hasFailed = useAppSelector((state) => selectBookings(state).hasDetailFailed);

  useEffect(() => {
    if (orderNo) return;
    NavigationService.goBack();
    Toast.show('Order number is undefined', true);
  }, [orderNo]);

  if (errorInfo.onScreen === SCREENS.BOOKING_DETAILS) {
    return <BookingDetailsError image={booking?.hotelImage} error={errorInfo} />;
  }
  if (booking) return <BookingContent booking={booking} />;
  if (orderNo && hasFailed) {
    const load = callFetchBookingDetails({ orderNo });
    return <BookingDetailsError error={getUnknownFailure(load)} />;
  }
  return (
    <View style={styles.waiting}>
      <LoadingSpinner size={LoaderSize.LARGE} />
    </View>
  );
}

const styles = StyleSheet.create({
  waiting: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Color.WHITE,
  },
});
