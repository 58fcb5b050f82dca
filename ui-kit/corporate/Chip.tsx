import { type ReactNode } from 'react';
import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { FTouchableOpacity } from '../button/FTouchableOpacity';
import { type PressHandler } from '../button/types';
import { Color } from '../theme/color';
import { CardText } from './CardText';

interface ChipProps {
  selected?: boolean;
  label?: string;
  /** Colour of the label while the chip isn't selected. */
  color?: string;
  /** Icon before the label. */
  icon?: ReactNode;
  /** Content after the label, or instead of it. */
  children?: ReactNode;
  /**
   * True to make the chip white with a border while it is not selected. By default, such a chip is
   * grey.
   */
  outlined?: boolean;
  onPress?: PressHandler;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  testID?: string;
}

/**
 * A button for one of several options side by side. All chips have the same width if their style
 * contains `flex: 1`.
 */
export function Chip({
  selected = false,
  label,
  color = Color.DARK,
  icon,
  children,
  outlined,
  onPress,
  style,
  textStyle,
  testID,
}: ChipProps) {
  return (
    <FTouchableOpacity
      accessibilityRole="button"
      accessibilityState={{ selected }}
      aria-pressed={selected}
      onPress={onPress}
      testID={testID}
      style={[styles.chip, outlined && styles.outlined, selected && styles.selected, style]}
    >
      {icon}
      {label ? (
        <CardText
          size={14}
          color={selected ? Color.DODGER_BLUE : color}
          numberOfLines={1}
          style={[styles.label, textStyle]}
        >
          {label}
        </CardText>
      ) : null}
      {children}
    </FTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  chip: {
    minHeight: 36,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    paddingHorizontal: 12,
    borderRadius: 12,
    // The chip always has a border, which may be transparent. Otherwise the label would move when
    // the user selects the chip.
    borderWidth: 0.5,
    borderColor: 'transparent',
    backgroundColor: Color.WHITE_3,
  },
  outlined: { borderColor: Color.LIGHT_PERIWINKLE, backgroundColor: Color.WHITE },
  selected: { borderColor: Color.DODGER_BLUE, backgroundColor: Color.ICE_BLUE },
  label: { flexShrink: 1 },
});
