import { type ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { FTouchableOpacity } from '../button/FTouchableOpacity';
import { type PressHandler } from '../button/types';
import { Check } from '../icons/actions';
import { Color } from '../theme/color';

interface CheckboxProps extends ComponentProps<typeof FTouchableOpacity> {
  isChecked?: boolean;
  toggleChecked?: PressHandler;
  size?: number;
  activeBorderColor?: string;
  inActiveBorderColor?: string;
  checkColor?: string | null;
}

/**
 * Shows `isChecked` and has no state of its own. Pass `accessibilityLabel` to name the checkbox for
 * screen readers.
 */
export function Checkbox({
  isChecked = false,
  toggleChecked,
  size = 18,
  activeBorderColor = Color.DODGER_BLUE,
  inActiveBorderColor = Color.BATTLESHIP_GREY_TWO,
  checkColor,
  style,
  ...rest
}: CheckboxProps) {
  const look = isChecked
    ? { borderWidth: 0, borderColor: activeBorderColor, backgroundColor: activeBorderColor }
    : { borderWidth: 1.5, borderColor: inActiveBorderColor };

  return (
    <FTouchableOpacity
      testID="checkBox"
      accessibilityRole="checkbox"
      aria-checked={isChecked}
      onPress={toggleChecked}
      style={[styles.box, { width: size, height: size }, look, style]}
      {...rest}
    >
      {isChecked ? (
        <Check width={size - 4} height={size - 4} stroke={checkColor ?? Color.WHITE} />
      ) : null}
    </FTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  box: { borderRadius: 2, borderStyle: 'solid', alignItems: 'center', justifyContent: 'center' },
});
