import { Toast } from '@tarvilo/base';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoaderSize, LoadingSpinner } from '#/core/components';
import { Color } from '#/core/constants';
import { usePageError } from '#/core/errors/usePageError';
import { NavigationService } from '#/core/navigation';
import { useRouteParams } from '#/core/navigation/useRouteParams';
import { BookingContent } from './BookingContent';
import { BookingDetailsError } from './components/BookingDetailsError';
import { useShownBooking } from './useShownBooking';

export default function BookingDetails() {
  const { orderNo } = useRouteParams<'BookingDetails'>() ?? {};
  const booking = useShownBooking(orderNo);
  const error = usePageError();

  useEffect(() => {
    if (orderNo) return;
    NavigationService.goBack();
    Toast.show('Order number is undefined', true);
  }, [orderNo]);

  if (error) return <BookingDetailsError booking={booking} error={error} />;
  if (booking) return <BookingContent booking={booking} />;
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
