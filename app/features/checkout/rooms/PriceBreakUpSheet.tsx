import { FImage, FText, Separator } from '@tarvilo/ui-kit';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Color, DP, ImageConst } from '#/core/constants';
import { CONSTANTS } from '#/state/property/constants';
import {
  selectBasePrice,
  selectDiscount,
  selectGiftVoucher,
  selectGrandTotal,
  selectMarkupDiscountedPrice,
  selectMarkupFees,
  selectMarkupSubTotal,
  selectRedeemedPoints,
  selectTax,
  selectTotalSaving,
} from '#/state/property/selectors';
import { useAppSelector } from '#/state/store/hooks';
import { rupees } from '../rupees';
import { PriceRow } from './PriceRow';

export default function PriceBreakUpSheet() {
  const basePrice = useAppSelector(selectBasePrice);
  const subTotal = useAppSelector(selectMarkupSubTotal);
  const discount = useAppSelector(selectDiscount);
  const discountedPrice = useAppSelector(selectMarkupDiscountedPrice);
  const fees = useAppSelector(selectMarkupFees);
  const tax = useAppSelector(selectTax);
  const credits = useAppSelector(selectRedeemedPoints);
  const voucher = useAppSelector(selectGiftVoucher);
  const total = useAppSelector(selectGrandTotal);
  const saving = useAppSelector(selectTotalSaving);

  return (
    <ScrollView style={styles.rows}>
      <PriceRow
        label={CONSTANTS.BOOKING_PRICE}
        amount={subTotal}
        usualAmount={basePrice && subTotal && basePrice > subTotal ? basePrice : undefined}
      />
      {isPositive(discount?.amount) && (
        <PriceRow
          label={`${CONSTANTS.COUPON_DISCOUNT} (${discount?.couponCode})`}
          amount={discount?.amount}
          isDeduction
        />
      )}
      <Separator style={styles.line} />
      {isPositive(discountedPrice) && (
        <PriceRow label={CONSTANTS.DISCOUNTED_PRICE} amount={discountedPrice} look="bold" />
      )}
      <Separator style={styles.line} />
      {isPositive(fees) && <PriceRow label={CONSTANTS.SERVICE_FEES} amount={fees} />}
      <PriceRow label={CONSTANTS.GST} amount={tax} />
      {isPositive(credits) && (
        <PriceRow label={CONSTANTS.TARV_CREDITS_REDEEMED} amount={credits} isDeduction />
      )}
      {voucher?.voucherApplied && (
        <PriceRow label={CONSTANTS.GIFT_VOUCHER_REDEEMED} amount={voucher.amount} isDeduction />
      )}
      <Separator style={styles.line} />
      <PriceRow label={CONSTANTS.TOTAL_PAYABLE} amount={total} look="total" />
      <FText weight={700} style={[styles.saving, styles.guarantee]}>
        {CONSTANTS.LOWEST_PRICE_GUARANTEED}
      </FText>
      <Separator style={styles.line} />
      {isPositive(saving) && (
        <View style={styles.savingRow}>
          <FImage source={ImageConst.totalSaving()} width={DP._20} height={DP._20} />
          <FText weight={700} style={[styles.saving, styles.savingLabel]}>
            {CONSTANTS.TOTAL_SAVINGS}
          </FText>
          <FText weight={700} style={styles.saving}>
            {rupees(saving)}
          </FText>
        </View>
      )}
    </ScrollView>
  );
}

const isPositive = (amount = 0) => amount > 0;

const styles = StyleSheet.create({
  /**
   * The guest can scroll the rows, because the sheet itself moves only when they drag its handle.
   */
  rows: { flexGrow: 0, flexShrink: 1 },
  line: { marginVertical: DP._8 },
  saving: { color: Color.DARK_SEAFOAM },
  guarantee: { textAlign: 'right', fontSize: DP._12 },
  savingRow: { flexDirection: 'row', alignItems: 'center', gap: DP._8, paddingVertical: DP._6 },
  savingLabel: { flex: 1 },
});
