import { FImage, FText, Glyph } from '@tarvilo/ui-kit';
import { StyleSheet, View } from 'react-native';
import { Color, ImageConst, Strings, Utils } from '#/core/constants';
import { type BookingData } from '../types';
import { HotelStayInfo } from './HotelStayInfo';
import { PayAtHotel } from './PayAtHotel';

const texts = Strings.BOOKINGCONFIRMATION;

const BAND_HEIGHT = 212;
/**
 * Space above the title for the toast with the payment result. Without it, the toast would cover
 * the title.
 */
const MESSAGE_HEIGHT = 36;
const OVERLAP = 35;

export function PostBooking({ booking }: { booking: BookingData }) {
  return (
    <>
      <View style={styles.band}>
        <FImage
          source={ImageConst.bookingConfirmationImage()}
          resizeMode="cover"
          style={StyleSheet.absoluteFill}
        />
        <View style={[StyleSheet.absoluteFill, styles.veil]} />
        <View style={styles.title}>
          <Glyph name="checkbox-marked-circle-outline" size={28} color={Color.WHITE} />
          <FText role="heading" weight={700} style={styles.titleText}>
            {texts.bookingConfirmationText(booking.status)}
          </FText>
        </View>
        <View style={styles.pill}>
          <FText weight={500} style={styles.pillText}>
            {texts.bookingId}
            {booking.bookingId}
          </FText>
        </View>
      </View>
      <View style={styles.card}>
        <HotelStayInfo booking={booking} />
        <View style={styles.line} />
        <PayAtHotel
          pendingPayment={booking.pendingPayment ?? []}
          isPayAtHotel={booking.isPayAtHotel}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  band: {
    height: BAND_HEIGHT,
    paddingTop: MESSAGE_HEIGHT,
    paddingBottom: OVERLAP,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  veil: { backgroundColor: Color.JADE_GREEN, opacity: 0.8 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  titleText: { fontSize: 22, color: Color.WHITE },
  pill: {
    marginTop: 12,
    paddingVertical: 6,
    paddingHorizontal: 16,
    borderRadius: 20,
    backgroundColor: Color.WHITE,
  },
  pillText: { fontSize: 14, color: Color.BLACK_17 },
  card: {
    marginTop: -OVERLAP,
    marginHorizontal: 16,
    padding: 16,
    borderRadius: 12,
    backgroundColor: Color.WHITE,
    ...Utils.shadowObj,
  },
  line: { height: 1, marginVertical: 16, backgroundColor: Color.GREY_EE },
});
