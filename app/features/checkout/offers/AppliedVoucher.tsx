import { FText, FTouchableOpacity } from '@tarvilo/ui-kit';
import { StyleSheet, View } from 'react-native';
import { LoadingSpinner } from '#/core/components';
import { Color, DP } from '#/core/constants';
import { CONSTANTS, OfferType } from '#/state/property/constants';
import { selectGiftVoucher, selectOfferState } from '#/state/property/selectors';
import { couponUpdate } from '#/state/property/slice';
import { useAppDispatch, useAppSelector } from '#/state/store/hooks';
import { rupees } from '../rupees';

export function AppliedVoucher() {
  const dispatch = useAppDispatch();
  const voucher = useAppSelector(selectGiftVoucher);
  const { error, loading, type } = useAppSelector(selectOfferState);
  if (!voucher?.voucherApplied) return null;

  const isRemoved = type === OfferType.REMOVE;
  const remove = () =>
    dispatch(couponUpdate({ code: '', type: OfferType.REMOVE, userInput: false }));

  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <FText weight={500}>{`Gift Voucher Applied (${rupees(voucher.amount)})`}</FText>
        <FText style={styles.note}>{CONSTANTS.GIFT_VOUCHER_CAN_BE_REDEEMED}</FText>
        {isRemoved && !!error && (
          <FText role="alert" style={styles.error}>
            {error}
          </FText>
        )}
      </View>
      {isRemoved && loading ? (
        <LoadingSpinner />
      ) : (
        <FTouchableOpacity accessibilityRole="button" hitSlop={20} onPress={remove}>
          <FText weight={500} style={styles.remove}>
            {CONSTANTS.REMOVE}
          </FText>
        </FTouchableOpacity>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: DP._12,
    padding: DP._12,
    borderRadius: DP._8,
    backgroundColor: Color.GREEN_F4,
  },
  texts: { flex: 1, gap: DP._4 },
  note: { fontSize: DP._12, color: Color.GREY_7C },
  error: { fontSize: DP._12, color: Color.DARK_RED },
  remove: { color: Color.LINK },
});
