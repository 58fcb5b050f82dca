/*
 * Shows a coloured text that reacts to presses like a button.
 */
import { type Insets, StyleSheet, Text } from 'react-native';
import { colors } from './colors';
import { Touchable } from './Touchable';

interface TextLinkProps {
  text: string;
  hitSlop?: Insets;
  onPress: () => void;
}

export function TextLink({ text, hitSlop, onPress }: TextLinkProps) {
  return (
    <Touchable hitSlop={hitSlop} onPress={onPress} style={styles.link}>
      <Text style={styles.text}>{text}</Text>
    </Touchable>
  );
}

/**
 * Without this alignment a column parent would stretch the touch area across its full width.
 */
const styles = StyleSheet.create({
  link: { alignSelf: 'flex-start' },
  text: { color: colors.link },
});
