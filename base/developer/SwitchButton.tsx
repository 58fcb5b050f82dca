/*
 * Draws one tab of a row. The parent owns the selection and passes it in, so a press only reports
 * itself and changes nothing here.
 */
import { StyleSheet, Text } from 'react-native';
import { colors } from './colors';
import { Touchable } from './Touchable';

interface SwitchButtonProps {
  text: string;
  isSelected: boolean;
  onPress: () => void;
}

export function SwitchButton({ text, isSelected, onPress }: SwitchButtonProps) {
  return (
    <Touchable
      role="tab"
      aria-selected={isSelected}
      onPress={onPress}
      style={[styles.button, isSelected && styles.selected]}
    >
      <Text style={styles.text}>{text}</Text>
    </Touchable>
  );
}

/**
 * `flex: 1` gives the tabs in a row equal widths, whatever the length of their texts.
 */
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
  text: { textAlign: 'center' },
});
