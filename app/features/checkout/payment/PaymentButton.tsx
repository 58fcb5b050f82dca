import { FText, FTouchableOpacity } from '@tarvilo/ui-kit';
import { StyleSheet, View } from 'react-native';
import { DotLoader } from '#/core/components';
import { Color, Strings } from '#/core/constants';
import { PaymentModeType } from '#/state/property/constants';
import { type PaymentMode } from '#/state/property/types';
import { rupees } from '../rupees';

const texts = Strings.PDP_SCREEN;

interface PaymentButtonProps {
  mode: PaymentMode;
  /**
   * True if this is the only way to pay. Then the button is wide enough for name, price and note in
   * one line.
   */
  isSingle: boolean;
  isPricing: boolean;
  /** The extra fee for paying at the hotel. The other buttons show this fee as a discount. */
  convenienceFee: number;
  onPress: () => void;
}

export function PaymentButton({
  mode,
  isSingle,
  isPricing,
  convenienceFee,
  onPress,
}: PaymentButtonProps) {
  const { amount = 0, enable, gstInclusive, name } = mode;
  const hasPrice = enable && amount > 1;
  const isSecondary = enable && mode.convenienceFeeAmount > 0;
  const savesFee = convenienceFee > 0 && !isSingle && mode.mode !== PaymentModeType.PAY_AT_HOTEL;
  const color = !enable ? Color.GREY_7C : isSecondary ? Color.WHITE : Color.BLACK_17;
  const gstNote = hasPrice && gstInclusive ? texts.INCL_GST(isSingle) : '';
  const note = enable ? gstNote : texts.NOT_AVAILABLE;

  return (
    <FTouchableOpacity
      accessibilityRole="button"
      accessibilityState={{ busy: isPricing }}
      activeOpacity={0.8}
      onPress={onPress}
      style={styles.button}
    >
      <View
        style={[
          styles.face,
          isSingle && styles.line,
          isSecondary && styles.secondary,
          !enable && styles.disabled,
        ]}
      >
        <FText weight={700} style={[styles.label, { color }]}>
          {hasPrice && !isPricing ? `${name}${isSingle ? ' ' : '\n'}${rupees(amount)}` : name}
        </FText>
        {isPricing ? (
          <DotLoader color={color} size={6} />
        ) : (
          note !== '' && <FText style={[styles.note, { color }]}>{note}</FText>
        )}
      </View>
      {savesFee && (
        <View style={styles.tag}>
          <FText weight={700} style={styles.tagText}>
            {texts.CONVENIENCE_FEE_OFF(convenienceFee)}
          </FText>
        </View>
      )}
    </FTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  // The tag is at the upper edge, but screen readers must read it last. So the tag comes last in
  // the code, and `column-reverse` moves it up.
  button: { flex: 1, flexDirection: 'column-reverse' },
  face: {
    // High enough for two lines and a note, so that all buttons have the same height.
    minHeight: 58,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 6,
    paddingHorizontal: 4,
    borderRadius: 28,
    backgroundColor: Color.THEME_YELLOW,
  },
  secondary: { backgroundColor: Color.WHITE_15 },
  disabled: { borderWidth: 1, borderColor: Color.GREY_D0, backgroundColor: Color.GREY_F1 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignContent: 'center', columnGap: 6 },
  label: { fontSize: 14, lineHeight: 16, textAlign: 'center' },
  note: { fontSize: 11, lineHeight: 14 },
  tag: {
    alignSelf: 'center',
    marginBottom: -4,
    paddingVertical: 1,
    paddingHorizontal: 8,
    borderRadius: 10,
    backgroundColor: Color.THEME_GREEN,
  },
  tagText: { fontSize: 12, color: Color.WHITE },
});
