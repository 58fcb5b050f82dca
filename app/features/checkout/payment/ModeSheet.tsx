import { Button, FText } from '@tarvilo/ui-kit';
import { StyleSheet, View } from 'react-native';
import { Color, Strings, Utils } from '#/core/constants';
import { type PaymentMode } from '#/state/property/types';
import { rupees } from '../rupees';

const texts = Strings.PDP_SCREEN;

interface ModeSheetProps {
  selected: PaymentMode;
  /** The other way to pay, which the sheet compares with `selected`. */
  other: PaymentMode;
  convenienceFee: number;
  onPressSelected: () => void;
  onPressOther: () => void;
}

/** Compares the chosen way to pay with another one, and lets the guest decide. */
export function ModeSheet({
  selected,
  other,
  convenienceFee,
  onPressSelected,
  onPressOther,
}: ModeSheetProps) {
  return (
    <View style={styles.panel}>
      <FText role="heading" style={styles.title}>
        {texts.YOU_SELECTED}
        <FText weight={700}>{selected.name}</FText>
      </FText>
      {!!selected.alertText && <FText style={styles.alert}>{selected.alertText}</FText>}
      <PriceLine mode={other} saving={convenienceFee} style={styles.firstLine} />
      <PriceLine mode={selected} style={styles.secondLine} />
      <Button
        textFont="bold"
        textStyle={styles.buttonText}
        onPress={onPressOther}
        style={styles.other}
      >
        {other.name}
      </Button>
      <Button
        type="SECONDARY"
        textStyle={styles.buttonText}
        onPress={onPressSelected}
        style={styles.selected}
      >
        {texts.CONTINUE_WITH + selected.name}
      </Button>
    </View>
  );
}

interface PriceLineProps {
  mode: PaymentMode;
  saving?: number;
  style: object;
}

function PriceLine({ mode, saving = 0, style }: PriceLineProps) {
  return (
    <View style={[styles.line, style]}>
      <FText style={styles.text}>{mode.name}</FText>
      {saving > 0 && (
        <FText weight={700} style={styles.saving}>
          {texts.SAVE_AMOUNT + Utils.convertPriceToLocaleString(saving)}
        </FText>
      )}
      <FText weight={500} style={styles.price}>
        {rupees(mode.amount)}
      </FText>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { paddingHorizontal: 16, paddingBottom: 32, backgroundColor: Color.WHITE },
  title: { fontSize: 16, textAlign: 'center' },
  alert: { marginTop: 8, fontSize: 12, textAlign: 'center', color: Color.LIGHT_RED },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  firstLine: { marginTop: 24 },
  secondLine: { marginTop: 20 },
  text: { fontSize: 14, color: Color.BLACK_17 },
  saving: {
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 10,
    overflow: 'hidden',
    fontSize: 12,
    color: Color.WHITE,
    backgroundColor: Color.THEME_GREEN,
  },
  price: { flex: 1, fontSize: 14, textAlign: 'right', color: Color.BLACK_17 },
  buttonText: { color: Color.BLACK },
  other: { marginTop: 32 },
  selected: { marginTop: 24, borderWidth: 1, backgroundColor: 'transparent' },
});
