import { Pressable, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

interface BackdropProps {
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The area around a sheet or dialog. Pressing it closes the sheet or dialog. */
export function Backdrop({ onPress, style }: BackdropProps) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel="Close"
      onPress={onPress}
      style={[styles.area, style]}
    />
  );
}

// Browsers make controls lighter under the mouse, which here would change the whole page.
const styles = StyleSheet.create({ area: { filter: 'none' } });
