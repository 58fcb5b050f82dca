/*
 * Draws a small outlined button whose touch handlers go straight to `Touchable`.
 */
import { type PressableProps, StyleSheet, Text } from 'react-native';
import { colors } from './colors';
import { Touchable } from './Touchable';

interface FramedButtonProps extends Pick<PressableProps, 'onPress' | 'onLongPress' | 'hitSlop'> {
  text: string;
  color: string;
}

/**
 * `color` affects the text alone, and the frame keeps its own. With only `onLongPress`, a short
 * tap has no effect.
 */
export function FramedButton({ text, color, ...touches }: FramedButtonProps) {
  return (
    <Touchable {...touches} style={styles.frame}>
      <Text style={[styles.text, { color }]}>{text}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  frame: {
    paddingVertical: 4,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: colors.buttonFrame,
  },
  text: { fontWeight: '500' },
});
