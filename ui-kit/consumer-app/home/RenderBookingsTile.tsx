import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { FTouchableOpacity } from '../../button/FTouchableOpacity';
import {
  BookingOnHomeCBTypes,
  CTA_TYPES,
  type BookingCtaCallbackProps,
  type BookingProps,
} from '../../enums/published';
import { Separator } from '../../separators/Separator';
import { FText } from '../../text/FText';
import { Color } from '../../theme/color';
import { isPlatformIos, tID, wordsOf } from '../../utils';
import { Glyph } from '../Glyph';
import { BookingCTA, getCtaLabel } from './BookingCTA';

type Booking = BookingProps['data'][number];

interface RenderBookingsTileProps {
  item: Booking;
  /** True if there is only one booking. The tile then fills the width of the page. */
  isAlone: boolean;
  callback: (press: BookingCtaCallbackProps) => void;
  /** Position in the list. The test ids contain it. */
  index: number;
}

export function RenderBookingsTile({ item, isAlone, callback, index }: RenderBookingsTileProps) {
  const { width: window } = useWindowDimensions();
  // If there are several tiles, each is narrower than the window. The guest then also sees the edge
  // of the next tile.
  const severalWidth = Math.min(isPlatformIos() ? 320 : 310, window - 50);
  const { bookingId } = item;
  const [city, paymentMode, property, checkIn, checkOut] = [
    item.city,
    item.paymentMode,
    item.property,
    item.displayCheckIn,
    item.displayCheckOut,
  ].map(wordsOf);

  const fnBookingTileTapped = () =>
    callback({
      type: BookingOnHomeCBTypes.NAVIGATE,
      data: { bookingId, action: { name: 'BookingDetail', navigate: 'navigate' } },
    });

  const fnBookingCtaTapped = (action: Booking['actions'][number]) =>
    callback({ type: BookingOnHomeCBTypes.BOOKING_CTA_TAPPED, data: { bookingId, action } });

  const renderCta = (place: 0 | 1) => {
    const action = Array.isArray(item.actions) ? item.actions[place] : undefined;
    if (!action || !Object.hasOwn(CTA_TYPES, action.type)) return null;
    return (
      <FTouchableOpacity
        testID={tID(`button-bookingTile-cta-${place}`)}
        accessibilityRole="button"
        // The label contains the hotel and the date, because the buttons of other bookings have the
        // same text.
        accessibilityLabel={`${getCtaLabel(action.name)}: ${property}, ${checkIn}`}
        onPress={() => fnBookingCtaTapped(action)}
      >
        <BookingCTA ctaText={action.name} ctaType={action.type} isPrimaryCTA={place === 0} />
      </FTouchableOpacity>
    );
  };

  return (
    <FTouchableOpacity
      testID={tID(`button-bookingTile-${index}`)}
      // A press on the edge of the tile also opens the booking. The tile itself has no button role,
      // because a button cannot contain other buttons.
      accessible={false}
      focusable={false}
      onPress={fnBookingTileTapped}
      style={[styles.tile, { width: isAlone ? window - 32 : severalWidth }]}
    >
      <FTouchableOpacity accessibilityRole="button" onPress={fnBookingTileTapped}>
        <View style={styles.top}>
          {city ? (
            <View style={styles.city}>
              <Glyph
                name="map-marker-radius-outline"
                size={20}
                color={Color.BLACK}
                testID="icon-bookingTile-pin"
              />
              <FText testID={tID('value-bookingTile-location')} style={styles.cityName}>
                {city}
              </FText>
            </View>
          ) : null}
          {paymentMode ? (
            <View style={styles.pill}>
              <FText
                weight={500}
                testID={tID('value-bookingTile-paymentMode')}
                style={styles.paymentMode}
              >
                {paymentMode}
              </FText>
            </View>
          ) : null}
        </View>
        <Separator style={styles.divider} />
        <FText testID={tID('value-bookingTile-hotelName')} style={styles.property}>
          {` ${property}`}
        </FText>
        <View testID={tID('value-bookingTile-checkIn')} style={styles.dates}>
          <FText weight={500} style={styles.date}>
            {checkIn}
          </FText>
          {checkIn && checkOut ? (
            <Glyph name="arrow-right-thin" size={14} color={Color.BLACK} />
          ) : null}
          <FText weight={500} testID={tID('value-bookingTile-checkOut')} style={styles.date}>
            {checkOut}
          </FText>
        </View>
      </FTouchableOpacity>
      <View style={styles.buttons}>
        {renderCta(0)}
        <View style={styles.blank} />
        {renderCta(1)}
      </View>
    </FTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  tile: {
    marginHorizontal: 6,
    marginVertical: 10,
    padding: 16,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: Color.Grey_F3,
    backgroundColor: Color.WHITE,
    shadowColor: Color.BLACK,
    shadowOffset: { width: 0, height: 1 },
    shadowOpacity: 0.1,
    shadowRadius: 4,
    elevation: 2,
  },
  top: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    marginBottom: 7,
  },
  city: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', opacity: 0.7 },
  cityName: { flexShrink: 1, paddingLeft: 5, fontSize: 14, color: Color.BLACK },
  pill: {
    maxWidth: '50%',
    paddingVertical: 4,
    paddingHorizontal: 8,
    borderRadius: 12,
    backgroundColor: Color.GREEN_E2,
  },
  paymentMode: { fontSize: 12, color: Color.THEME_GREEN },
  divider: { marginVertical: 16 },
  property: { marginBottom: 6, fontSize: 14, color: Color.PAYNE_GREY },
  dates: { flexDirection: 'row', alignItems: 'center', gap: 4, marginBottom: 20 },
  date: { fontSize: 16 },
  buttons: {
    flexDirection: 'row',
    // Two buttons with long labels do not fit next to each other.
    flexWrap: 'wrap',
    alignItems: 'center',
    rowGap: 8,
    // All tiles are as high as the highest one. This margin keeps the buttons at the bottom of a
    // tile with less content.
    marginTop: 'auto',
  },
  blank: { width: 18 },
});
