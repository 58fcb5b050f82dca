import { type Insets, Pressable, StyleSheet, Text } from 'react-native';
import { colors } from './colors';

interface TextLinkProps {
  text: string;
  hitSlop?: Insets;
  onPress: () => void;
}

export function TextLink({ text, hitSlop, onPress }: TextLinkProps) {
  return (
    <Pressable
      role="button"
      hitSlop={hitSlop}
      onPress={onPress}
      style={({ pressed }) => [styles.link, pressed && styles.pressed]}
    >
      <Text style={styles.text}>{text}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  link: { alignSelf: 'flex-start' },
  pressed: { opacity: 0.6 },
  text: { color: colors.link },
});
