import { useId, type ReactNode } from 'react';
import {
  StyleSheet,
  View,
  type StyleProp,
  type TextStyle,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { FTouchableOpacity } from '../button/FTouchableOpacity';
import { type PressHandler } from '../button/types';
import { FText } from '../text/FText';
import { Color } from '../theme/color';
import { joinWords } from '../utils/words';
import { describedBy } from './describedBy';
import { FieldNote } from './FieldNote';
import { labelFace, raisedSize } from './FloatingLabel';
import { OutlinedBox, type SideIcons } from './OutlinedBox';

interface PickerFieldProps extends SideIcons {
  label?: string;
  value?: string | null;
  placeholder?: string;
  /** Shown instead of the text of `value`, but only if `value` is set. */
  children?: ReactNode;
  error?: boolean;
  helperText?: string;
  helperTextNumberOfLines?: number;
  numberOfLines?: number;
  editable?: boolean;
  onPress?: PressHandler;
  onLayout?: ViewProps['onLayout'];
  topMargin?: number;
  bottomMargin?: number;
  touchContainer?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  valueStyle?: StyleProp<TextStyle>;
  placeholderStyle?: StyleProp<TextStyle>;
}

/** Looks like a text field. A press calls `onPress`, so that the caller can open a picker. */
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
  const noteId = useId();
  const noteColor = error ? Color.DARK_CORAL : Color.GREY_PURPLE;

  return (
    <FTouchableOpacity
      testID={`pickerField:${label ?? ''}`}
      // This outer area lets the guest press the note, too. It is no control for screen readers,
      // because the note must not become part of the field's name.
      accessible={false}
      focusable={false}
      disabled={!editable}
      onPress={onPress}
      onLayout={onLayout}
      style={[{ marginTop: topMargin, marginBottom: bottomMargin }, touchContainer]}
    >
      <FTouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={joinWords([label, value || (!label && placeholder)], ': ')}
        {...describedBy(noteId, helperText)}
        disabled={!editable}
        onPress={onPress}
        style={styles.control}
      >
        <OutlinedBox
          {...icons}
          borderColor={error ? Color.DARK_CORAL : Color.PALE_GREY_THREE}
          style={[styles.box, style]}
        >
          {value && label ? (
            <View style={styles.border}>
              <FText numberOfLines={1} style={[styles.label, { color: noteColor }]}>
                {label}
              </FText>
            </View>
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
                style={[styles.text, styles.grey, labelFace, placeholderStyle]}
              >
                {label || placeholder}
              </FText>
            )}
          </View>
        </OutlinedBox>
      </FTouchableOpacity>
      <FieldNote id={noteId} color={noteColor} numberOfLines={helperTextNumberOfLines}>
        {helperText}
      </FieldNote>
    </FTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  box: { minHeight: 46, alignItems: 'center' },
  control: { borderRadius: 4 },
  // A long label ends before the corners of the frame, so that both corners stay visible.
  border: {
    position: 'absolute',
    top: -1,
    right: 12,
    left: 12,
    flexDirection: 'row',
    transform: [{ translateY: '-50%' }],
  },
  label: {
    flexShrink: 1,
    ...raisedSize,
    ...labelFace,
    backgroundColor: Color.WHITE,
    paddingHorizontal: 4,
  },
  centre: { flex: 1 },
  text: { fontSize: 14, color: Color.DARK },
  grey: { color: Color.GREY_PURPLE },
});
