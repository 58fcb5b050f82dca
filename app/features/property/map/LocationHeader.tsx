/*
 * Draws a white bar with a back arrow and, beside it, a grey field that shows where the directions
 * start. The whole field is one button: its close-circle glyph has no press handler of its own, so
 * a press on the text or on the glyph calls `onPress`. The component keeps no state, and the
 * parent supplies the label and handles both presses.
 */
import { FText, FTouchableOpacity, Glyph } from '@tarvilo/ui-kit';
import { StyleSheet, View } from 'react-native';
import { Color, DP, Utils } from '#/core/constants';

interface LocationHeaderProps {
  /**
   * Cut off after one line on the screen, but the accessibility label carries the full text.
   */
  label: string;
  onBack: () => void;
  /** Lets the guest choose another starting point. */
  onPress: () => void;
}

/** The start of the directions. */
export const LocationHeader = ({ label, onBack, onPress }: LocationHeaderProps) => (
  <View style={styles.bar}>
    <FTouchableOpacity
      accessibilityRole="button"
      accessibilityLabel="Go back"
      hitSlop={10}
      onPress={onBack}
    >
      <Glyph name="arrow-left" size={DP._24} color={Color.GREY_7C} />
    </FTouchableOpacity>
    <FTouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={`Start from: ${label}`}
      onPress={onPress}
      style={styles.field}
    >
      <FText numberOfLines={1} style={styles.label}>
        {label}
      </FText>
      <Glyph name="close-circle" size={DP._18} color={Color.GREY_A9} />
    </FTouchableOpacity>
  </View>
);

/**
 * The flexible `label` takes the spare width of the field, which keeps the glyph at the right end
 * even if the text is short.
 */
const styles = StyleSheet.create({
  bar: {
    ...Utils.shadowObj,
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: DP._12,
    paddingTop: DP._24,
    paddingHorizontal: DP._12,
    backgroundColor: Color.WHITE,
  },
  field: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: DP._8,
    paddingVertical: DP._8,
    paddingHorizontal: DP._12,
    borderRadius: DP._4,
    backgroundColor: Color.GREY_F3,
  },
  label: { flex: 1 },
});
