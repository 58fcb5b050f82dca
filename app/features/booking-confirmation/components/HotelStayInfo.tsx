import { DateFormat } from '@tarvilo/base';
import { FText, FTouchableOpacity, Glyph } from '@tarvilo/ui-kit';
import { type ComponentProps, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { Color, Strings, Utils } from '#/core/constants';
import { type BookingData } from '../types';

export function HotelStayInfo({ booking }: { booking: BookingData }) {
  const { checkInDate, checkOutDate, guests = 0, hotelName, mapLink, nightsCount = 0 } = booking;
  return (
    <View style={styles.block}>
      <Row icon="calendar-blank-outline">
        <FText weight={700} style={styles.text}>
          {formatDay(checkInDate)} - {formatDay(checkOutDate)}
        </FText>
      </Row>
      <Row icon="map-marker-outline">
        <FText style={[styles.text, styles.name]}>{hotelName}</FText>
      </Row>
      <View style={styles.row}>
        <FText style={styles.text}>{Utils.getPluralText(nightsCount, 'Night', false, true)}</FText>
        <View style={styles.dot} />
        <FText style={styles.text}>{Utils.getPluralText(guests, 'Guest', false, true)}</FText>
      </View>
      {booking.ratePlanSummary?.map(({ text }) => (
        <FText key={text} numberOfLines={1} style={styles.plan}>
          {text}
        </FText>
      ))}
      {mapLink && (
        <FTouchableOpacity
          accessibilityRole="link"
          hitSlop={12}
          onPress={() => Utils.openOutside(mapLink)}
          style={[styles.row, styles.link]}
        >
          <Glyph name="navigation-variant-outline" size={18} color={Color.LINK} />
          <FText weight={500} style={styles.linkText}>
            {Strings.BOOKING.GET_DIRECTIONS}
          </FText>
        </FTouchableOpacity>
      )}
    </View>
  );
}

function Row({
  icon,
  children,
}: PropsWithChildren<{ icon: ComponentProps<typeof Glyph>['name'] }>) {
  return (
    <View style={styles.row}>
      <Glyph name={icon} size={18} color={Color.GREY_75} />
      {children}
    </View>
  );
}

const formatDay = (day?: string) => Utils.formatDate(day, DateFormat.HOTEL_CHECK_IN_DATE_FORMAT);

const styles = StyleSheet.create({
  block: { gap: 10 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  text: { fontSize: 14, color: Color.BLACK_17 },
  name: { flexShrink: 1 },
  dot: { width: 4, height: 4, borderRadius: 2, backgroundColor: Color.GREY_AF },
  plan: { fontSize: 12, color: Color.GREY_75 },
  link: { alignSelf: 'flex-start' },
  linkText: { fontSize: 14, color: Color.LINK },
});
