/*
 * Draws the price card of the checkout: the amount to pay, the savings, the coupon strip and the
 * credits row. No price is worked out here. The components take no amounts as props but read them
 * from the property state through selectors, and taps go back as dispatched actions or a
 * navigation, so a changed total arrives through the store. One loading flag swaps the total for a
 * loader, and a second one does the same for the savings and the coupon.
 */
import { Checkbox, FImage, FText, FTouchableOpacity } from '@tarvilo/ui-kit';
import { Pressable, StyleSheet, View } from 'react-native';
import {
  PdpRedeemTarvCreditsSelected,
  PdpViewAllOffersClicked,
} from '#/core/analytics/bookingEvents';
import { DotLoader, FRenderHTML } from '#/core/components';
import { Color, ImageConst, Utils } from '#/core/constants';
import { NavigationService, SCREENS } from '#/core/navigation';
import { CONSTANTS as texts, PDPBottomSheetType } from '#/state/property/constants';
import {
  selectCouponCode,
  selectGrandTotal,
  selectIsCreditApplied,
  selectIsFirstPrice,
  selectPointsToCreditType,
  selectPropertyId,
  selectRedeemedPoints,
  selectShowPriceLoader,
  selectTotalSaving,
  selectZezeVodode,
} from '#/state/property/selectors';
import { updateCredits, updatePDPSheet } from '#/state/property/slice';
import { useAppDispatch, useAppSelector } from '#/state/store/hooks';
import { rupees } from '../rupees';

/** Shows the price of the chosen rooms, and the offers and credits that can lower this price. */
export default function PaymentDetailBox() {
  const dispatch = useAppDispatch();
  // While this is undefined, the total's text stays empty. Otherwise fractions are rounded up for
  // display, so 2499.2 is shown as 2500.
  const grandTotal = useAppSelector(selectGrandTotal);
  const totalSaving = useAppSelector(selectTotalSaving);
  const isPricing = useAppSelector(selectShowPriceLoader);
  // While this is true, the savings row is drawn even if no saving is known, with a loader in
  // place of the amount. Once it is false, a saving of 0 or undefined removes the whole row.
  const isFirstPrice = useAppSelector(selectIsFirstPrice);
  // This may be undefined. Then Html falls back to an empty text, and the icon stays alone in its
  // row.
  const earned = useAppSelector(selectPointsToCreditType);

  // The sheet is not rendered in this card. The action only records in the store which sheet has
  // to be open.
  const handlePriceBreakupPress = () =>
    dispatch(updatePDPSheet({ type: PDPBottomSheetType.PRICE_BREAKUP, open: true }));

  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <FText role="heading" weight={700} style={styles.title}>
          {texts.TOTAL_PAYABLE}
        </FText>
        {isPricing ? (
          <DotLoader />
        ) : (
          <FText weight={700} style={styles.total}>
            {grandTotal !== undefined && rupees(Math.ceil(grandTotal))}
          </FText>
        )}
      </View>
      <View style={styles.row}>
        <FTouchableOpacity
          accessibilityRole="button"
          hitSlop={20}
          onPress={handlePriceBreakupPress}
        >
          <FText weight={700} style={styles.link}>
            {texts.PRICE_BREAKUP}
          </FText>
        </FTouchableOpacity>
        <FText style={styles.gst}>{texts.INCL_GST_TEXT}</FText>
      </View>
      {(!!totalSaving || isFirstPrice) && (
        <View style={styles.row}>
          <FText weight={700} style={styles.savingLabel}>
            {texts.TOTAL_SAVINGS}
          </FText>
          {isFirstPrice ? (
            <DotLoader size={6} color={Color.THEME_GREEN} />
          ) : (
            <FText weight={700} style={styles.saving}>
              {rupees(totalSaving)}
            </FText>
          )}
        </View>
      )}
      <Offers />
      <View style={styles.note}>
        <FImage source={ImageConst.tarvCredits()} width={20} height={20} />
        <Html>{earned?.message}</Html>
      </View>
      <Credits />
    </View>
  );
}

/**
 * Chooses between a loader, the applied code and the text for no coupon. The loading flag is
 * tested first, so a code that is already in the store stays hidden until the flag is cleared.
 */
function Offers() {
  const couponCode = useAppSelector(selectCouponCode);
  const isFirstPrice = useAppSelector(selectIsFirstPrice);
  const propertyId = useAppSelector(selectPropertyId);

  // The navigation comes first, so an error thrown while the event is sent cannot keep the guest
  // from the offers.
  function handleViewAllOfferPress() {
    NavigationService.navigate(SCREENS.VIEW_OFFERS);
    PdpViewAllOffersClicked({
      PID: propertyId,
      action: 'View All Offers Clicked',
      label: 'View all offers',
    });
  }

  return (
    <FTouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.8}
      onPress={handleViewAllOfferPress}
      style={styles.offers}
    >
      <View style={styles.coupon}>
        <FImage source={ImageConst.greenCouponImage()} width={20} height={20} />
        {isFirstPrice ? (
          <DotLoader size={6} color={Color.EMERALD_GREEN} />
        ) : couponCode ? (
          <FText style={styles.couponText}>
            {texts.COUPON}
            <FText weight={700} style={styles.couponText}>
              {couponCode}
            </FText>
            {texts.APPLIED}
          </FText>
        ) : (
          <FText style={styles.couponText}>{texts.NO_COUPON}</FText>
        )}
      </View>
      <View style={styles.allOffers}>
        <FText weight={700} style={styles.allOffersText}>
          {texts.VIEW_ALL_OFFERS}
        </FText>
        <FImage source={ImageConst.arrowRight()} width={12} height={12} />
      </View>
    </FTouchableOpacity>
  );
}

/** Lets the guest use their credits, if this booking accepts them. */
function Credits() {
  const dispatch = useAppDispatch();
  const credits = useAppSelector(selectZezeVodode);
  const isWanted = useAppSelector(selectIsCreditApplied);
  // The wish alone does not keep the box ticked. If the guest wants credits and 0 points are
  // redeemed, the box is ticked while the price loads and unticked afterwards. The next tap then
  // sends updateCredits(true) again instead of taking the wish back.
  const redeemed = useAppSelector(selectRedeemedPoints);
  const isPricing = useAppSelector(selectShowPriceLoader);
  // The guest wants to use credits, but the server may refuse, for example because the session has
  // ended.
  const isApplied = isWanted && (isPricing || !!redeemed);
  // This hook must stay above the early return. React needs the same hooks in the same order on
  // each render, and the credits may appear or vanish between two renders.
  const propertyId = useAppSelector(selectPropertyId);
  if (!credits || credits.points <= 0) return null;

  // Shared by the checkbox and the text beside it. `isApplied` is the value of the current render
  // and does not change with the dispatch, so the event still describes the step just taken: a
  // ticked box sends updateCredits(false), then "Removed" and "unchecked".
  function handlePressTarvCreditsRedeem() {
    dispatch(updateCredits(!isApplied));
    PdpRedeemTarvCreditsSelected({
      PID: propertyId,
      action: `Redeem TarvCredits ${isApplied ? 'Removed' : 'Selected'}`,
      label: `Redeem TarvCredits ${isApplied ? 'unchecked' : 'checked'}`,
    });
  }

  // The message is HTML, so its tags are removed for the label that screen readers speak, while
  // the visible text keeps its markup.
  return (
    <View style={styles.note}>
      <Checkbox
        accessibilityLabel={Utils.removeHtmlTags(credits.msg)}
        size={16}
        hitSlop={20}
        isChecked={isApplied}
        toggleChecked={handlePressTarvCreditsRedeem}
      />
      {/* Keyboards and screen readers skip this text, because they use the checkbox beside it. */}
      <Pressable
        accessible={false}
        tabIndex={-1}
        onPress={handlePressTarvCreditsRedeem}
        style={styles.words}
      >
        <Html>{credits.msg}</Html>
      </Pressable>
    </View>
  );
}

/**
 * The default replaces undefined but not null. The outer view takes the rest of the row's width,
 * so that a long message wraps beside the icon or checkbox.
 */
function Html({ children = '' }: { children?: string }) {
  return (
    <View style={styles.html}>
      <FRenderHTML source={{ html: children }} baseStyle={styles.htmlText} />
    </View>
  );
}

/**
 * `overflow: 'hidden'` on the offers cuts the two coloured halves to the rounded corners of the
 * strip. `note` is shared by the earned credits and the checkbox row, so a change there moves
 * both.
 */
const styles = StyleSheet.create({
  card: {
    gap: 12,
    margin: 16,
    padding: 16,
    borderRadius: 12,
    backgroundColor: Color.WHITE,
    ...Utils.shadowObj,
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { fontSize: 16, lineHeight: 22 },
  total: { fontSize: 18, lineHeight: 22 },
  link: { fontSize: 12, color: Color.LINK },
  gst: { fontSize: 12, color: Color.GREY_75 },
  savingLabel: { fontSize: 12, lineHeight: 18, color: Color.THEME_GREEN },
  saving: { fontSize: 14, lineHeight: 18, color: Color.THEME_GREEN },
  offers: { borderRadius: 8, overflow: 'hidden' },
  coupon: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 10,
    backgroundColor: Color.MINT_CREAM,
  },
  couponText: { fontSize: 14, color: Color.EMERALD_GREEN },
  allOffers: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    padding: 8,
    backgroundColor: Color.EMERALD_GREEN,
  },
  allOffersText: { fontSize: 11, color: Color.WHITE },
  note: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  words: { flex: 1 },
  html: { flex: 1 },
  htmlText: { fontSize: 12, color: Color.PAYNE_GREY },
});
