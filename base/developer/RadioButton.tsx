/*
 * Draws one choice as a row with an optional title, the value and a ring. It holds no state: the
 * parent decides `selected` and learns of a press through `onPress`. The callback gets the full
 * value even when the row shows a masked one.
 */
import { StyleSheet, Text, View } from 'react-native';
import { colors } from './colors';
import { Touchable } from './Touchable';

interface RadioButtonProps {
  title?: string;
  value: string;
  selected: boolean;
  bottomBorder?: boolean;
  /** Shows only the end of the value. */
  masked?: boolean;
  onPress: (value: string) => void;
}

export function RadioButton({
  title,
  value,
  selected,
  bottomBorder = false,
  masked = false,
  onPress,
}: RadioButtonProps) {
  return (
    <Touchable
      role="radio"
      aria-checked={selected}
      onPress={() => onPress(value)}
      style={[styles.row, bottomBorder && styles.bottomBorder]}
    >
      <View style={styles.texts}>
        {title && <Text style={styles.title}>{title}</Text>}
        <Text style={styles.value}>{masked ? mask(value) : value}</Text>
      </View>
      <View style={[styles.ring, selected && styles.ringSelected]}>
        <View style={[styles.dot, selected && styles.dotSelected]} />
      </View>
    </Touchable>
  );
}

/**
 * Replaces each character that has at least four more after it, so 'abcdefg' becomes '•••defg'. A
 * text of four characters or fewer stays as it is.
 */
const mask = (secret: string) => secret.replace(/.(?=.{4})/g, '•');

/**
 * Each radius is half the width, which makes circles. The dot keeps its space without a colour, so
 * selecting moves nothing.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    padding: 8,
  },
  bottomBorder: { borderBottomWidth: 1, borderBottomColor: colors.lightGrey },
  texts: { flexShrink: 1 },
  title: { fontSize: 14, fontWeight: '600' },
  value: { fontSize: 14, fontWeight: '400', color: colors.grey },
  ring: {
    width: 20,
    height: 20,
    borderRadius: 10,
    borderWidth: 2,
    borderColor: colors.grey,
    alignItems: 'center',
    justifyContent: 'center',
  },
  ringSelected: { borderColor: colors.blue },
  dot: { width: 8, height: 8, borderRadius: 4 },
  dotSelected: { backgroundColor: colors.blue },
});
