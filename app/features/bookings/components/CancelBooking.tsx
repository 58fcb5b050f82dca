import { FText, FTouchableOpacity, Glyph } from '@tarvilo/ui-kit';
import { StyleSheet, View } from 'react-native';
import { Color, DP } from '#/core/constants';
import { CONSTANTS } from '#/state/booking/constants';

interface CancelBookingProps {
  closeModal: () => void;
  cancelBooking: () => void;
  openCancellationPolicy: () => void;
}

/** Asks the guest to confirm the cancellation. */
export function CancelBooking({
  closeModal,
  cancelBooking,
  openCancellationPolicy,
}: CancelBookingProps) {
  return (
    <View style={styles.question}>
      <Glyph name="block-helper" size={DP._40} color={Color.BROWNISH_ORANGE_TWO} />
      <FText role="heading" style={[styles.text, styles.line]}>
        {CONSTANTS.CONFIRM_CANCEL_BOOKING}
      </FText>
      <FText style={[styles.text, styles.line]}>
        {CONSTANTS.AGREEMENT_MESSAGE}
        <FText role="link" onPress={openCancellationPolicy} style={[styles.text, styles.link]}>
          {CONSTANTS.CANCELLATION_POLICY}
        </FText>
      </FText>
      <View style={styles.buttons}>
        <Answer text={CONSTANTS.NO} onPress={closeModal} />
        <View style={styles.divider} />
        <Answer text={CONSTANTS.YES} onPress={cancelBooking} />
      </View>
    </View>
  );
}

function Answer({ text, onPress }: { text: string; onPress: () => void }) {
  return (
    <FTouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.6}
      onPress={onPress}
      style={styles.button}
    >
      <FText weight={500} style={styles.text}>
        {text}
      </FText>
    </FTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  question: { alignItems: 'center', gap: DP._16, paddingTop: DP._8 },
  line: { paddingHorizontal: DP._16 },
  text: { fontSize: DP._16, textAlign: 'center', color: Color.GREY_7C },
  link: { color: Color.LINK },
  buttons: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    borderTopWidth: DP._1,
    borderBottomWidth: DP._1,
    borderColor: Color.GREY_DD,
  },
  button: { flex: 1, alignItems: 'center', paddingVertical: DP._16 },
  divider: { width: DP._1, backgroundColor: Color.GREY_DD },
});
