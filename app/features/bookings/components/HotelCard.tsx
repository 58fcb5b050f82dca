import { FText, FTouchableOpacity } from '@tarvilo/ui-kit';
import { StyleSheet, View } from 'react-native';
import { Color, DP, Utils } from '#/core/constants';
import { CONSTANTS } from '#/state/booking/constants';
import { type BookingDetail } from '#/state/booking/types';
import { getHotelPosition } from '../hotelPosition';
import { openBookedHotel } from '../openBookedHotel';
import { GetDirections } from './GetDirections';

interface HotelCardProps {
  booking: BookingDetail;
  /** Undefined if the booking cannot be cancelled. */
  onCancel?: () => void;
}

export function HotelCard({ booking, onCancel }: HotelCardProps) {
  const { hotelName = '', labelText, map } = booking;
  const position = getHotelPosition(booking);
  const showMap = () =>
    map ? Utils.openOutside(map) : Utils.openMaps({ q: hotelName, center: position });
  return (
    <View style={styles.frame}>
      {!!labelText && (
        <View style={[styles.pill, { backgroundColor: booking.labelColor || Color.GREY_7C }]}>
          <FText style={styles.label}>{labelText}</FText>
        </View>
      )}
      <View style={styles.card}>
        <FTouchableOpacity
          accessibilityRole="button"
          activeOpacity={0.6}
          onPress={() => openBookedHotel(booking)}
          style={styles.hotel}
        >
          <FText weight={500} style={styles.name}>
            {hotelName}
          </FText>
          <FText numberOfLines={2} style={styles.address}>
            {booking.hotelAddress}
          </FText>
        </FTouchableOpacity>
        <FText weight={500} style={styles.bookingId}>
          {`${CONSTANTS.BOOKING_ID_LABEL}${booking.orderNo}`}
        </FText>
        {(onCancel || position) && (
          <View style={styles.buttons}>
            {onCancel && (
              <FTouchableOpacity
                accessibilityRole="button"
                activeOpacity={0.6}
                onPress={onCancel}
                style={[styles.button, !!position && styles.divided]}
              >
                <FText weight={500} style={styles.cancel}>
                  {CONSTANTS.CANCEL_BOOKING}
                </FText>
              </FTouchableOpacity>
            )}
            {position && <GetDirections onPress={showMap} style={styles.button} />}
          </View>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { zIndex: 1, alignItems: 'center', marginTop: DP._13, paddingHorizontal: DP._16 },
  pill: {
    marginBottom: DP._8,
    paddingVertical: DP._4,
    paddingHorizontal: DP._12,
    borderRadius: DP._12,
  },
  label: { fontSize: DP._12, color: Color.WHITE },
  card: {
    alignSelf: 'stretch',
    alignItems: 'center',
    gap: DP._8,
    paddingTop: DP._16,
    borderWidth: DP._1,
    borderRadius: DP._4,
    borderColor: Color.GREY_DD,
    backgroundColor: Color.WHITE,
  },
  hotel: { alignItems: 'center', gap: DP._4, paddingHorizontal: DP._16 },
  name: { fontSize: DP._14, textAlign: 'center', color: Color.DARK_BLUE_GREY },
  address: { fontSize: DP._12, textAlign: 'center', color: Color.GREY_7C },
  bookingId: { marginBottom: DP._4, fontSize: DP._12, color: Color.BLACK },
  buttons: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    borderTopWidth: DP._1,
    borderColor: Color.GREY_EE,
  },
  button: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: DP._12 },
  divided: { borderRightWidth: DP._1, borderColor: Color.GREY_EE },
  cancel: { fontSize: DP._10, color: Color.BROWNISH_ORANGE_TWO },
});
