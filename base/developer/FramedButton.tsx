import { Pressable, type PressableProps, StyleSheet, Text } from 'react-native';
import { colors } from './colors';

interface FramedButtonProps extends Pick<PressableProps, 'onPress' | 'onLongPress' | 'hitSlop'> {
  text: string;
  color: string;
}

export function FramedButton({ text, color, ...touches }: FramedButtonProps) {
  return (
    <Pressable
      role="button"
      {...touches}
      style={({ pressed }) => [styles.frame, pressed && styles.pressed]}
    >
      <Text style={[styles.text, { color }]}>{text}</Text>
    </Pressable>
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
  pressed: { opacity: 0.6 },
  text: { fontWeight: '500' },
});
