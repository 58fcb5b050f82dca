import { FText, FTouchableOpacity, TextField } from '@tarvilo/ui-kit';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadingSpinner } from '#/core/components';
import { Color, DP, Utils } from '#/core/constants';
import { CONSTANTS, OfferType } from '#/state/property/constants';
import { selectOfferState } from '#/state/property/selectors';
import { couponUpdate, setOfferError } from '#/state/property/slice';
import { useAppDispatch, useAppSelector } from '#/state/store/hooks';

const kinds = {
  [OfferType.COUPON]: {
    label: CONSTANTS.COUPON_CODE,
    name: 'coupon code',
    reach: { top: 20, left: 20, right: 10, bottom: 10 },
  },
  [OfferType.VOUCHER]: { label: CONSTANTS.VOUCHER_CODE, name: 'gift voucher', reach: 20 },
};

/** The field for a code that is not in the list of offers. */
export function CodeEntry({ type }: { type: OfferType.COUPON | OfferType.VOUCHER }) {
  const dispatch = useAppDispatch();
  const offer = useAppSelector(selectOfferState);
  const [code, setCode] = useState('');
  const [isMissing, setIsMissing] = useState(false);
  const { label, name, reach } = kinds[type];

  const isMine = offer.manual && offer.type === type;
  const sentCode = type === OfferType.COUPON ? offer.toBeOfferCode : offer.toBeVoucherCode;
  const isPending = isMine && offer.loading && sentCode.trim() === code.trim();
  const error = isMissing ? `Enter a ${name}` : isMine ? offer.error : '';

  /** Clears the error of the last code, whether it was typed or picked from the list. */
  const clearErrors = () => dispatch(setOfferError(''));

  function change(next: string) {
    setCode(next);
    setIsMissing(false);
    clearErrors();
  }

  function apply() {
    setIsMissing(Utils.isEmpty(code));
    if (Utils.isEmpty(code)) clearErrors();
    else dispatch(couponUpdate({ code, type, userInput: true }));
  }

  return (
    <View style={styles.row}>
      <TextField
        label={label}
        value={code}
        onChangeText={change}
        blurOnSubmit={false}
        onSubmitEditing={apply}
        returnKeyType="done"
        autoCapitalize="characters"
        error={!!error}
        helperText={error}
        mainContainerStyle={styles.field}
      />
      <View style={styles.action}>
        {isPending ? (
          <LoadingSpinner />
        ) : (
          <FTouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={`${CONSTANTS.APPLY}: ${label}`}
            hitSlop={reach}
            onPress={apply}
          >
            <FText weight={500} style={styles.apply}>
              {CONSTANTS.APPLY}
            </FText>
          </FTouchableOpacity>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: DP._16 },
  field: { flex: 1 },
  /**
   * This is the height of the field without its error text, so that the button is beside the field
   * and not beside the error.
   */
  action: { alignItems: 'center', justifyContent: 'center', minWidth: DP._50, height: DP._48 },
  apply: { color: Color.LINK },
});
