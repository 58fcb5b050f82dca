import { type ReactNode } from 'react';
import {
  StyleSheet,
  View,
  type StyleProp,
  type TextStyle,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { FTouchableOpacity } from '../button/FTouchableOpacity';
import { FText } from '../text/FText';
import { Color } from '../theme/color';
import { HelperText } from './HelperText';
import { OutlinedBox, type SideIcons } from './OutlinedBox';

interface PickerFieldProps extends SideIcons {
  label?: string;
  value?: string;
  placeholder?: string;
  /** Drawn in place of the value's text. */
  children?: ReactNode;
  error?: boolean;
  helperText?: string;
  helperTextNumberOfLines?: number;
  numberOfLines?: number;
  editable?: boolean;
  onPress?: () => void;
  onLayout?: ViewProps['onLayout'];
  topMargin?: number;
  bottomMargin?: number;
  touchContainer?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  valueStyle?: StyleProp<TextStyle>;
  placeholderStyle?: StyleProp<TextStyle>;
}

/** Looks like a text field, and opens whatever its caller lets the guest choose from. */
export function PickerField({
  label,
  value,
  placeholder,
  children,
  error,
  helperText,
  helperTextNumberOfLines = 1,
  numberOfLines = 1,
  editable = true,
  onPress,
  onLayout,
  topMargin,
  bottomMargin,
  touchContainer,
  style,
  valueStyle,
  placeholderStyle,
  ...icons
}: PickerFieldProps) {
  const noteColor = error ? Color.DARK_CORAL : Color.GREY_PURPLE;

  return (
    <FTouchableOpacity
      testID={`pickerField:${label ?? ''}`}
      accessibilityRole="button"
      disabled={!editable}
      onPress={onPress}
      onLayout={onLayout}
      style={[{ marginTop: topMargin, marginBottom: bottomMargin }, touchContainer]}
    >
      <OutlinedBox
        {...icons}
        borderColor={error ? Color.DARK_CORAL : Color.PALE_GREY_THREE}
        style={[styles.box, style]}
      >
        {value && label ? (
          <FText numberOfLines={1} style={[styles.label, { color: noteColor }]}>
            {label}
          </FText>
        ) : null}
        <View style={styles.centre}>
          {value ? (
            children || (
              <FText
                numberOfLines={numberOfLines}
                style={[styles.text, !editable && styles.grey, valueStyle]}
              >
                {value}
              </FText>
            )
          ) : (
            <FText
              numberOfLines={numberOfLines}
              style={[styles.text, styles.grey, placeholderStyle]}
            >
              {label || placeholder}
            </FText>
          )}
        </View>
      </OutlinedBox>
      {helperText ? (
        <HelperText color={noteColor} numberOfLines={helperTextNumberOfLines}>
          {helperText}
        </HelperText>
      ) : null}
    </FTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  box: { height: 46, alignItems: 'center' },
  label: {
    position: 'absolute',
    top: -8,
    left: 12,
    fontSize: 12,
    backgroundColor: Color.WHITE,
    paddingHorizontal: 4,
  },
  centre: { flex: 1 },
  text: { fontSize: 14, color: Color.DARK },
  grey: { color: Color.GREY_PURPLE },
});
