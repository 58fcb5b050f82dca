/*
 * Draws a button whose look depends on its type and on whether it is selected or disabled.
 * `Button` first decides if its children form a plain label, which it wraps in `FText`, or other
 * content, which it renders unchanged. `containerStyle` and `labelStyle` then supply the colours.
 * Their order in the style arrays matters, because a later style replaces the same property of an
 * earlier one.
 */
import { Children, type ComponentProps } from 'react';
import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';
import { type FontType } from '../text/fonts';
import { FText } from '../text/FText';
import { Color } from '../theme/color';
import { FTouchableOpacity } from './FTouchableOpacity';

export const BUTTON_TYPE = {
  PRIMARY: 'PRIMARY',
  SECONDARY: 'SECONDARY',
  NO_COLOR: 'NO_COLOR',
} as const;

/**
 * The type is made from the keys, while the code compares values. This works because each key
 * equals its value, and a new entry must keep to that.
 */
type ButtonType = keyof typeof BUTTON_TYPE;

export interface ButtonProps extends ComponentProps<typeof FTouchableOpacity> {
  type?: ButtonType;
  textFont?: FontType;
  textStyle?: StyleProp<TextStyle>;
  selected?: boolean;
}

/** A coloured button with round ends. It can contain a text or other components. */
export function Button({
  type = BUTTON_TYPE.PRIMARY,
  textFont,
  textStyle,
  selected,
  disabled,
  style,
  children,
  ...rest
}: ButtonProps) {
  // For `Pay {price}` React passes two children. Join them, so that they are one text.
  const parts = Children.toArray(children);
  // For `Pay {5}` the parts are "Pay " and 5, which give "Pay 5". A single element among the parts
  // makes this undefined. Without children the array is empty, `every` returns true, and the label
  // is an empty text.
  const text = parts.every((part) => typeof part !== 'object') ? parts.join('') : undefined;
  // A button of the type `NO_COLOR` has a fixed weight and ignores `textFont`.
  const face = type === BUTTON_TYPE.NO_COLOR ? { weight: 500 } : { type: textFont };
  // `rest` comes after the defaults, so a caller can replace the test id or the role. `style` and
  // `disabled` are taken out of `rest` before, so the caller's style is added to the button's own
  // style instead of replacing it.
  return (
    <FTouchableOpacity
      testID={`Button:${text ?? ''}`}
      accessibilityRole="button"
      accessibilityState={{ selected }}
      aria-pressed={selected}
      disabled={disabled}
      style={[containerStyle(type, selected, disabled), style]}
      {...rest}
    >
      {text === undefined ? (
        children
      ) : (
        <FText {...face} style={[labelStyle(type, disabled), textStyle, selected && styles.chosen]}>
          {text}
        </FText>
      )}
    </FTouchableOpacity>
  );
}

function containerStyle(type: ButtonType, selected?: boolean, disabled?: boolean) {
  const secondary = type === BUTTON_TYPE.SECONDARY;
  // From weakest to strongest. `disabled` follows the selected styles, so it replaces their
  // background but leaves their border. `outlined` is last, so a disabled `NO_COLOR` button stays
  // white.
  return [
    styles.container,
    type === BUTTON_TYPE.PRIMARY && styles.yellow,
    selected && (secondary ? styles.selectedSecondary : styles.selected),
    disabled && styles.disabled,
    type === BUTTON_TYPE.NO_COLOR && styles.outlined,
  ];
}

function labelStyle(type: ButtonType, disabled?: boolean): TextStyle {
  const colors: Partial<Record<ButtonType, string>> = {
    PRIMARY: disabled ? Color.WHITE : Color.DARK,
    NO_COLOR: Color.TWILIGHT_BLUE,
  };
  // `SECONDARY` has no entry and gets the blue fallback, also when it is disabled. `Button` puts
  // `textStyle` after this style and `chosen` after both, so a selected label is blue even if the
  // caller sets another colour.
  return { fontSize: 14, textAlign: 'center', color: colors[type] ?? Color.DODGER_BLUE };
}

const styles = StyleSheet.create({
  container: {
    borderRadius: 20,
    paddingVertical: 12,
    justifyContent: 'center',
    alignItems: 'center',
    backgroundColor: Color.WHITE_3,
  },
  yellow: { backgroundColor: Color.SUN_YELLOW },
  selected: {
    backgroundColor: Color.SUN_YELLOW,
    borderColor: Color.DODGER_BLUE,
    borderWidth: 0,
  },
  selectedSecondary: {
    backgroundColor: Color.ICE_BLUE,
    borderColor: Color.DODGER_BLUE,
    borderWidth: 0.5,
  },
  disabled: { backgroundColor: Color.HAWKES_BLUE },
  outlined: {
    borderWidth: 1,
    borderRadius: 25,
    borderColor: Color.TWILIGHT_BLUE,
    backgroundColor: Color.WHITE,
  },
  chosen: { color: Color.DODGER_BLUE },
});
