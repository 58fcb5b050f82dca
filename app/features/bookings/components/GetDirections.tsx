import { FText, FTouchableOpacity, Glyph } from '@tarvilo/ui-kit';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Color, DP } from '#/core/constants';
import { CONSTANTS } from '#/state/booking/constants';

interface GetDirectionsProps {
  /** Name for screen readers. Needed if the page has such a button for each of several hotels. */
  label?: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

export function GetDirections({ label, onPress, style }: GetDirectionsProps) {
  return (
    <FTouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={label}
      activeOpacity={0.6}
      hitSlop={DP._8}
      onPress={onPress}
      style={[styles.button, style]}
    >
      <Glyph name="navigation-variant" size={DP._14} color={Color.LINK} />
      <FText weight={500} style={styles.text}>
        {CONSTANTS.GET_DIRECTIONS}
      </FText>
    </FTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', gap: DP._4 },
  text: { fontSize: DP._10, color: Color.LINK },
});
