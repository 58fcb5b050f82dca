import { SafeAreaHOC } from '@tarvilo/ui-kit';
import { type ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomError } from '#/core/components';
import { DP } from '#/core/constants';
import { type BookingDetail } from '#/state/booking/types';
import { HotelCard } from './HotelCard';
import { BackArrow, PictureBand } from './PictureBand';

interface BookingDetailsErrorProps {
  /** The booking as the list of trips has loaded it. */
  booking?: BookingDetail | null;
  error: ComponentProps<typeof CustomError>['error'];
}

/**
 * Shows the hotel above the error, so that a guest without a connection can still find the hotel.
 */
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
  // This block is at least as high as the picture, so that the error begins below the picture.
  known: { minHeight: DP._227, paddingBottom: DP._16 },
});
