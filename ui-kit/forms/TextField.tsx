import { useEffect, useId, useRef, useState, type ReactNode, type Ref } from 'react';
import {
  Keyboard,
  StyleSheet,
  TextInput,
  View,
  type StyleProp,
  type TextInputProps,
  type TextStyle,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { Specs } from '../text/fonts';
import { Color } from '../theme/color';
import { isPlatformIos } from '../utils/platform';
import { describedBy } from './describedBy';
import { FieldNote } from './FieldNote';
import { FloatingLabel } from './FloatingLabel';
import { OutlinedBox, type SideIcons } from './OutlinedBox';

/** The ref of a text field, with `focus()`, `blur()` and `isFocused()`. */
export type TextFieldHandle = TextInput;

type PassedToInput = Pick<
  TextInputProps,
  | 'autoCapitalize'
  | 'autoComplete'
  | 'autoFocus'
  | 'blurOnSubmit'
  | 'defaultValue'
  | 'inputMode'
  | 'keyboardType'
  | 'maxLength'
  | 'multiline'
  | 'onSubmitEditing'
  | 'placeholder'
  | 'placeholderTextColor'
  | 'returnKeyType'
  | 'selectTextOnFocus'
  | 'textAlignVertical'
>;

export interface TextFieldProps extends PassedToInput, SideIcons {
  ref?: Ref<TextFieldHandle>;
  label?: string;
  /** If `value` is set, the caller controls the text. Null means an empty text. */
  value?: string | null;
  editable?: boolean;
  secureTextEntry?: boolean;
  password?: boolean;
  error?: boolean;
  helperText?: ReactNode;
  /** Left position of the raised label. Set it if the icon is wider than usual. */
  labelDirtyLeft?: number;
  topMargin?: number;
  bottomMargin?: number;
  mainContainerStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
  inputStyle?: StyleProp<TextStyle>;
  onLayout?: ViewProps['onLayout'];
  onFocus?: () => void;
  /** Called with the `value` prop, which is undefined if the caller does not control the text. */
  onBlur?: (value?: string) => void;
  onBlurType?: (value?: string, label?: string) => void;
  onChangeText?: (text: string) => void;
  onEndEditing?: (text: string) => void;
  onTextInput?: TextInputProps['onChange'];
}

/** An outlined text input whose label moves up to the border to make room for the text. */
export function TextField({
  ref,
  label,
  value: given,
  editable = true,
  secureTextEntry,
  password,
  error,
  helperText,
  icon,
  iconStyle,
  rightIcon,
  rightIconStyle,
  labelDirtyLeft,
  topMargin,
  bottomMargin,
  mainContainerStyle,
  containerStyle,
  style,
  labelStyle,
  inputStyle,
  placeholderTextColor = Color.GREY_PURPLE,
  onLayout,
  onFocus,
  onBlur,
  onBlurType,
  onChangeText,
  onEndEditing,
  onTextInput,
  ...input
}: TextFieldProps) {
  const value = given === null ? '' : given;
  const [isFocused, setIsFocused] = useState(false);
  // A ref stores the typed text, so that the field does not render again for each letter. It
  // renders again only when it becomes empty or filled.
  const typed = useRef(input.defaultValue ?? '');
  const [hasTyped, setHasTyped] = useState(!!input.defaultValue);
  const hasText = value === undefined ? hasTyped : value !== '';
  const noteId = useId();
  useBlurWithKeyboard(isFocused);

  const activeColor = error ? Color.PASTEL_RED : Color.DODGER_BLUE;
  const idleBorder = error ? Color.PASTEL_RED : Color.PALE_GREY_THREE;

  return (
    <View
      testID={`textField-${label || 'unlabelled'}`}
      onLayout={onLayout}
      style={[{ marginTop: topMargin, marginBottom: bottomMargin }, mainContainerStyle]}
    >
      <OutlinedBox
        {...{ icon, iconStyle, rightIcon, rightIconStyle }}
        borderColor={isFocused ? activeColor : idleBorder}
        style={containerStyle}
      >
        <View style={[styles.column, style]}>
          {label ? (
            <FloatingLabel
              isRaised={isFocused || hasText || !!input.placeholder}
              raisedLeft={icon ? labelDirtyLeft || -28 : -4}
              style={[labelStyle, (isFocused || (error && hasText)) && { color: activeColor }]}
            >
              {label}
            </FloatingLabel>
          ) : null}
          <TextInput
            textAlignVertical={input.multiline ? 'top' : undefined}
            // A field with a single line is for names and codes, which spell checkers do not know.
            spellCheck={!!input.multiline}
            {...input}
            placeholderTextColor={placeholderTextColor}
            ref={ref}
            aria-label={label || input.placeholder}
            aria-invalid={error}
            {...describedBy(noteId, helperText)}
            value={value}
            editable={editable}
            secureTextEntry={secureTextEntry || password}
            style={[
              styles.input,
              input.multiline && styles.lines,
              { color: editable ? Color.BLACK : Color.GREY_PURPLE },
              inputStyle,
              styles.inset,
            ]}
            onFocus={() => {
              setIsFocused(true);
              onFocus?.();
            }}
            onBlur={() => {
              setIsFocused(false);
              onEndEditing?.(value ?? typed.current);
              onBlur?.(value);
              onBlurType?.(value, label);
            }}
            onChange={onTextInput}
            onChangeText={(next) => {
              typed.current = next;
              setHasTyped(next !== '');
              onChangeText?.(next);
            }}
          />
        </View>
      </OutlinedBox>
      <FieldNote id={noteId} color={error ? Color.PASTEL_RED : Color.GREY_PURPLE}>
        {helperText}
      </FieldNote>
    </View>
  );
}

/**
 * Android keeps the focus in a field when the guest closes the keyboard. This hook removes the
 * focus.
 */
function useBlurWithKeyboard(isFocused: boolean) {
  useEffect(() => {
    if (!isFocused || isPlatformIos()) return;
    const subscription = Keyboard.addListener('keyboardDidHide', Keyboard.dismiss);
    return () => subscription.remove();
  }, [isFocused]);
}

// Android adds 4 units of space before the text of an input, iOS does not.
const inset = isPlatformIos() ? 0 : 4;

const styles = StyleSheet.create({
  column: { flex: 1 },
  input: {
    height: 44,
    paddingLeft: inset,
    // Removes the browser's outline, because the border of the box already shows the focus.
    outlineStyle: 'solid',
    outlineWidth: 0,
    ...Specs.regular,
  },
  lines: { paddingTop: 12 },
  inset: { marginLeft: -inset },
});
