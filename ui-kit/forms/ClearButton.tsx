import { StyleSheet } from 'react-native';
import { FTouchableOpacity } from '../button/FTouchableOpacity';
import { Cross } from '../icons/actions';
import { Color } from '../theme/color';
import { keepsFieldFocus } from './keepsFieldFocus';

/** For the end of a text field: a cross, while there is text to clear. */
export const clearButton = (field?: string, text?: string, clear?: () => void) =>
  text
    ? {
        rightIcon: <ClearButton field={field} onPress={clear} />,
        rightIconStyle: styles.unclipped,
      }
    : undefined;

interface ClearButtonProps {
  /** The label of the field. */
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
  // A real area: `hitSlop` ends at the parent's edge, and does nothing in the browser.
  area: { padding: REACH, margin: -REACH },
  unclipped: { overflow: 'visible' },
});
