import { FImage, FText, FTouchableOpacity, SafeAreaHOC } from '@tarvilo/ui-kit';
import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Color, DP, ImageConst, Utils } from '#/core/constants';
import { CONSTANTS, ModalType } from '#/state/booking/constants';
import { type BookingDetail } from '#/state/booking/types';
import { CancellationSheet, type CancellationSheetHandle } from './CancellationSheet';
import { CheckCard } from './components/CheckCard';
import { FooterButton } from './components/FooterButton';
import { HotelCard } from './components/HotelCard';
import { BackArrow, PictureBand } from './components/PictureBand';
import { PriceBox } from './components/PriceBox';
import { getPriceRows } from './priceRows';

export function BookingContent({ booking }: { booking: BookingDetail }) {
  const sheet = useRef<CancellationSheetHandle>(null);
  const { cancelDisplayMsg, cancellationPolices, cancelPolicyMsg, points_to_credit } = booking;

  return (
    <SafeAreaHOC>
      <View style={styles.page}>
        <PictureBand image={booking.hotelImage} />
        <ScrollView bounces={false} contentContainerStyle={styles.content}>
          <BackArrow />
          <HotelCard
            booking={booking}
            onCancel={
              booking.isCancellable ? () => sheet.current?.open(ModalType.ASK_TO_CANCEL) : undefined
            }
          />
          <View style={styles.details}>
            {!!cancelPolicyMsg && !!cancellationPolices?.title && (
              <FTouchableOpacity
                accessibilityRole="button"
                activeOpacity={0.6}
                hitSlop={DP._8}
                onPress={() => sheet.current?.open(ModalType.CANCELLATION_POLICY)}
                style={styles.policy}
              >
                <FText weight={500} style={styles.policyLink}>
                  {cancelPolicyMsg}
                </FText>
              </FTouchableOpacity>
            )}
            {!!cancelDisplayMsg && (
              <FText weight={500} style={styles.note}>
                {cancelDisplayMsg}
              </FText>
            )}
            <Heading>{CONSTANTS.BOOKING_DETAILS}</Heading>
            <CheckCard {...booking} />
            {/* The record from the list may have no prices. The booking's own record has them. */}
            {booking.markupSubTotal !== undefined && (
              <>
                <Heading>{CONSTANTS.PRICE_DETAILS}</Heading>
                <View style={styles.prices}>
                  {getPriceRows(booking).map((row) => (
                    <PriceBox key={row.label} {...row} />
                  ))}
                </View>
              </>
            )}
            {!!points_to_credit?.message && (
              <View style={styles.credits}>
                <FImage source={ImageConst.tarvCreditsCoin()} width={DP._15} height={DP._15} />
                <FText style={styles.creditsText}>
                  {Utils.removeHtmlTags(points_to_credit.message)}
                </FText>
              </View>
            )}
          </View>
        </ScrollView>
        <FooterButton booking={booking} />
      </View>
      <CancellationSheet ref={sheet} booking={booking} />
    </SafeAreaHOC>
  );
}

const Heading = ({ children }: { children: string }) => (
  <FText role="heading" weight={500} style={styles.heading}>
    {children}
  </FText>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Color.CATSKILL_WHITE },
  content: { paddingBottom: DP._24 },
  // The background of the details begins behind the card. Otherwise scrolled text would appear over
  // the picture.
  details: {
    marginTop: DP.minus_30,
    paddingTop: DP._30,
    paddingHorizontal: DP._16,
    backgroundColor: Color.CATSKILL_WHITE,
  },
  policy: { alignSelf: 'flex-start', marginTop: DP._16 },
  policyLink: { fontSize: DP._12, color: Color.LINK },
  note: { marginTop: DP._4, fontSize: DP._10, color: Color.GREY_7C },
  heading: { marginTop: DP._24, marginBottom: DP._8, fontSize: DP._14 },
  prices: {
    gap: DP._12,
    padding: DP._16,
    borderRadius: DP._4,
    backgroundColor: Color.WHITE,
  },
  credits: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: DP._8,
    marginTop: DP._16,
    padding: DP._8,
    borderRadius: DP._4,
    backgroundColor: Color.THEME_GREEN_10,
  },
  creditsText: { flexShrink: 1, fontSize: DP._12 },
});
