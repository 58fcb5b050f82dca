import { FText, FTouchableOpacity, Glyph, useAnnouncement } from '@tarvilo/ui-kit';
import { StyleSheet, View } from 'react-native';
import { Color, DP } from '#/core/constants';
import { CONSTANTS } from '#/state/booking/constants';

export function BookingCancelled({ closeModal }: { closeModal: () => void }) {
  useAnnouncement(CONSTANTS.BOOKING_CANCELLED_SUCCESSFULLY);
  return (
    <View style={styles.notice}>
      <View style={styles.mark}>
        <Glyph name="check" size={DP._30} color={Color.WHITE} />
      </View>
      <View role="status" style={styles.band}>
        <FText role="heading" style={styles.text}>
          {CONSTANTS.BOOKING_CANCELLED_SUCCESSFULLY}
        </FText>
      </View>
      <FTouchableOpacity
        accessibilityRole="button"
        activeOpacity={0.6}
        hitSlop={DP._12}
        onPress={closeModal}
      >
        <FText weight={500} style={styles.done}>
          {CONSTANTS.DONE}
        </FText>
      </FTouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { alignItems: 'center', gap: DP._16 },
  mark: {
    width: DP._60,
    height: DP._60,
    alignItems: 'center',
    justifyContent: 'center',
    // The negative margin moves half of the green circle above the edge of the sheet.
    marginTop: -DP._46,
    borderWidth: DP._7,
    borderRadius: DP._30,
    borderColor: Color.WHITE,
    backgroundColor: Color.THEME_GREEN,
  },
  band: { alignSelf: 'stretch', padding: DP._24, backgroundColor: Color.GREY_F5 },
  text: { fontSize: DP._16, textAlign: 'center', color: Color.THEME_BLUE },
  done: { fontSize: DP._14, color: Color.LINK },
});
