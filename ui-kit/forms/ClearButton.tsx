import { StyleSheet } from 'react-native';
import { FTouchableOpacity } from '../button/FTouchableOpacity';
import { Cross } from '../icons/actions';
import { Color } from '../theme/color';
import { keepsFieldFocus } from './keepsFieldFocus';

/**
 * Returns the props that add a clear button to a text field. Returns undefined if the field is
 * empty.
 */
export const clearButton = (field?: string, text?: string, clear?: () => void) =>
  text
    ? {
        rightIcon: <ClearButton field={field} onPress={clear} />,
        rightIconStyle: styles.unclipped,
      }
    : undefined;

interface ClearButtonProps {
  /** Label of the field. */
  field?: string;
  onPress?: () => void;
}

function ClearButton({ field, onPress }: ClearButtonProps) {
  return (
    <FTouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={field ? `Clear: ${field}` : 'Clear'}
      onPress={onPress}
      style={styles.area}
      {...keepsFieldFocus}
    >
      <Cross width={16} height={16} stroke={Color.BLUEY_GREY} />
    </FTouchableOpacity>
  );
}

const REACH = 10;

const styles = StyleSheet.create({
  // The padding makes the touch area larger. `hitSlop` is not enough, because on phones it ends at
  // the edge of the parent.
  area: { padding: REACH, margin: -REACH },
  unclipped: { overflow: 'visible' },
});
