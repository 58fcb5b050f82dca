/*
 * Renders one filter as a chip with one or two buttons side by side. A non-empty `value` gives the
 * chip a blue border, replaces the placeholder and swaps the chevron for a cross. The chip keeps
 * no state: a press only reports `filterKey`, and the look changes when the parent passes another
 * `value`.
 */
import { StyleSheet, View } from 'react-native';
import { FTouchableOpacity } from '../../button/FTouchableOpacity';
import { FText } from '../../text/FText';
import { Color } from '../../theme/color';
import { tID } from '../../utils';
import { Glyph } from '../Glyph';

export interface QuickLinkProps {
  filterKey: string;
  placeholder: string;
  /**
   * An empty string counts as no choice, just like undefined.
   */
  value?: string;
  onFilterTagPress: (filterKey: string) => void;
  clearTagFilter: (filterKey: string) => void;
}

/** A filter as a chip: it shows its choice and a cross to clear it, or only its name. */
export function QuickLink({
  filterKey,
  placeholder,
  value,
  onFilterTagPress,
  clearTagFilter,
}: QuickLinkProps) {
  // The cross is a sibling of the first button, not its child, so that a press on it doesn't open
  // the filter as well.
  return (
    <View style={[styles.chip, value ? styles.chosen : null]}>
      <FTouchableOpacity
        testID={tID('button-filterTag')}
        accessibilityRole="button"
        accessibilityLabel={value ? `${placeholder}: ${value}` : undefined}
        activeOpacity={0.5}
        onPress={() => onFilterTagPress(filterKey)}
        style={[styles.choice, value ? styles.beforeCross : null]}
      >
        <FText testID={tID('label-filterTagName')} style={styles.label}>
          {value || placeholder}
        </FText>
        {value ? null : (
          <Glyph name="chevron-down" size={24} color={Color.DARK} testID="icon-chevronDown" />
        )}
      </FTouchableOpacity>
      {value ? (
        <FTouchableOpacity
          testID={tID('button-clearTagFilter')}
          accessibilityRole="button"
          accessibilityLabel={`Clear ${value}`}
          activeOpacity={0.5}
          onPress={() => clearTagFilter(filterKey)}
          style={styles.cross}
        >
          <Glyph name="close-circle" size={20} color={Color.BLACK} />
        </FTouchableOpacity>
      ) : null}
    </View>
  );
}

/**
 * The chevron of 24 and the padding of 2 × 6 need 36 units, but the label alone only 20 + 12 = 32.
 * `minHeight` keeps a chip from shrinking when the cross replaces its chevron.
 */
const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    marginLeft: 12,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: Color.GREY_E0,
  },
  chosen: { borderColor: Color.DODGER_BLUE },
  choice: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 36,
    paddingVertical: 6,
    paddingHorizontal: 10,
    borderRadius: 16,
  },
  beforeCross: { paddingRight: 4 },
  label: { fontSize: 14, lineHeight: 20, color: Color.BLACK },
  cross: { justifyContent: 'center', paddingRight: 10, borderRadius: 16 },
});
