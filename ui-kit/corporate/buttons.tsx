import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Button, type ButtonProps } from '../button/Button';
import { Color } from '../theme/color';

interface RoundButtonProps extends Omit<ButtonProps, 'children' | 'textFont' | 'type'> {
  label: string;
}

/** The main button of a card or sheet, with fully rounded ends. */
export function RoundButton({ label, style, ...rest }: RoundButtonProps) {
  return (
    <Button textFont="medium" style={[styles.round, style]} {...rest}>
      {label}
    </Button>
  );
}

interface OutlinedButtonProps extends RoundButtonProps {
  /** Colour of the border and the label. */
  color?: string;
}

export function OutlinedButton({
  color = Color.TWILIGHT_BLUE,
  style,
  textStyle,
  ...rest
}: OutlinedButtonProps) {
  return (
    <RoundButton
      style={[styles.outlined, { borderColor: color }, style]}
      textStyle={[{ color }, textStyle]}
      {...rest}
    />
  );
}

interface ButtonPairProps {
  /** The button that cancels, with an outline. */
  left: OutlinedButtonProps;
  /** The button that continues. */
  right: RoundButtonProps;
  style?: StyleProp<ViewStyle>;
}

/** Two buttons of equal width at the bottom of a card or sheet. */
export function ButtonPair({ left, right, style }: ButtonPairProps) {
  return (
    <View style={[styles.pair, style]}>
      <OutlinedButton {...left} style={[styles.half, left.style]} />
      <RoundButton {...right} style={[styles.half, right.style]} />
    </View>
  );
}

const styles = StyleSheet.create({
  round: { borderRadius: 24 },
  outlined: { borderWidth: 1, backgroundColor: 'transparent' },
  pair: { flexDirection: 'row', gap: 16 },
  half: { flex: 1 },
});
