import { Pressable, StyleSheet, Text } from 'react-native';
import { colors } from './colors';

interface SwitchButtonProps {
  text: string;
  isSelected: boolean;
  onPress: () => void;
}

export function SwitchButton({ text, isSelected, onPress }: SwitchButtonProps) {
  return (
    <Pressable
      role="tab"
      aria-selected={isSelected}
      onPress={onPress}
      style={({ pressed }) => [
        styles.button,
        isSelected && styles.selected,
        pressed && styles.pressed,
      ]}
    >
      <Text style={styles.text}>{text}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 10,
    paddingHorizontal: 4,
    borderRadius: 12,
    backgroundColor: colors.white,
  },
  selected: { backgroundColor: colors.frame },
  pressed: { opacity: 0.6 },
  text: { textAlign: 'center' },
});
