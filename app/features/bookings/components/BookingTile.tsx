import { date, DateFormat } from '@tarvilo/base';
import { FText, FTouchableOpacity } from '@tarvilo/ui-kit';
import { PixelRatio, StyleSheet, View } from 'react-native';
import { MyBookingHotelClicked } from '#/core/analytics/bookingEvents';
import { Color, DP, Utils } from '#/core/constants';
import { NavigationService, SCREENS } from '#/core/navigation';
import { CONSTANTS } from '#/state/booking/constants';
import { setSelectedBooking } from '#/state/booking/slice';
import { type BookingDetail } from '#/state/booking/types';
import { useAppDispatch } from '#/state/store/hooks';
import { countGuests } from '../countGuests';
import { getHotelPosition } from '../hotelPosition';
import { GetDirections } from './GetDirections';

interface BookingTileProps {
  data: BookingDetail;
  index: number;
}

export function BookingTile({ data, index }: BookingTileProps) {
  const dispatch = useAppDispatch();
  const { orderNo, checkInDate, hotelName = '', labelColor } = data;
  const stay = [
    Utils.formatValue(data.nights ?? 0, CONSTANTS.NIGHT),
    Utils.formatValue(data.rooms ?? 0, CONSTANTS.ROOM),
    Utils.formatValue(countGuests(data), CONSTANTS.GUEST),
  ].join(' | ');

  function open() {
    dispatch(setSelectedBooking({ data, index }));
    const action = `${hotelName}|listIndex:${index}`;
    MyBookingHotelClicked({ category: 'MyBookings Screen', label: hotelName, action });
    NavigationService.navigate(SCREENS.BOOKING_DETAILS, { orderNo });
  }

  return (
    <View>
      <FTouchableOpacity accessibilityRole="button" onPress={open} style={styles.tile}>
        {!!checkInDate && <DateBlock day={checkInDate} />}
        <View style={styles.texts}>
          <FText style={styles.name}>{hotelName}</FText>
          <FText style={styles.stay}>{stay}</FText>
          <FText weight={500} style={[styles.label, !!labelColor && { color: labelColor }]}>
            {[data.labelText, data.labelSubText].filter(Boolean).join(' - ')}
          </FText>
        </View>
      </FTouchableOpacity>
      {/* This button is not inside the tile, because a button must not contain another button. */}
      <GetDirections
        label={`${CONSTANTS.GET_DIRECTIONS}: ${hotelName}`}
        onPress={() => Utils.openMaps({ q: hotelName, center: getHotelPosition(data) })}
        style={styles.directions}
      />
    </View>
  );
}

function DateBlock({ day }: { day: string }) {
  const checkIn = date(day);
  return (
    // `collapsable={false}` makes screen readers on phones read the whole date before the hotel.
    <View collapsable={false} style={styles.date}>
      <FText style={styles.month}>{checkIn.format(DateFormat.MONTH)}</FText>
      <FText weight={700} style={styles.day}>
        {checkIn.format(DateFormat.DATE)}
      </FText>
      <FText style={styles.month}>{checkIn.format(DateFormat.DDD)}</FText>
    </View>
  );
}

const styles = StyleSheet.create({
  tile: { flexDirection: 'row', gap: DP._12, padding: DP._16 },
  date: {
    width: DP._45,
    minHeight: DP._45,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: DP._4,
    backgroundColor: Color.THEME_BLUE,
  },
  month: { fontSize: DP._8, lineHeight: DP._10, color: Color.THEME_CYAN },
  day: { fontSize: DP._17, lineHeight: DP._20, color: Color.WHITE },
  texts: { flex: 1, gap: DP._6 },
  name: { maxWidth: DP._200, fontSize: DP._14, color: Color.BLACK },
  stay: { fontSize: DP._12, color: Color.GREY_7C },
  label: {
    // Leaves room for the directions button beside this label. That button grows with the font size
    // that the guest has set on the phone.
    marginRight: DP._28 + DP._60 * PixelRatio.getFontScale(),
    fontSize: DP._10,
    letterSpacing: DP._0_5,
    color: Color.GREY_7C,
  },
  directions: { position: 'absolute', right: DP._16, bottom: DP._15 },
});
