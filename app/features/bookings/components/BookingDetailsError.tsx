import { SafeAreaHOC } from '@tarvilo/ui-kit';
import { type ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomError } from '#/core/components';
import { DP } from '#/core/constants';
import { type BookingDetail } from '#/state/booking/types';
import { HotelCard } from './HotelCard';
import { BackArrow, PictureBand } from './PictureBand';

interface BookingDetailsErrorProps {
  /** The booking's record from the list. */
  booking?: BookingDetail | null;
  error: ComponentProps<typeof CustomError>['error'];
}

/** Also shows the hotel, so that a guest can find it without a connection. */
export function BookingDetailsError({ booking, error }: BookingDetailsErrorProps) {
  return (
    <SafeAreaHOC>
      <View style={styles.page}>
        <PictureBand image={booking?.hotelImage} />
        <View style={styles.known}>
          <BackArrow />
          {booking && <HotelCard booking={booking} />}
        </View>
        <CustomError error={error} />
      </View>
    </SafeAreaHOC>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  // At least as high as the picture.
  known: { minHeight: DP._227, paddingBottom: DP._16 },
});
