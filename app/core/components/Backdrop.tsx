import { Pressable, type StyleProp, type ViewStyle } from 'react-native';

interface BackdropProps {
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * The area around a sheet or dialog. Pressing it closes the sheet or dialog. The Tab key skips this
 * area, because the sheet may cover it. With a keyboard, the guest closes the sheet with Escape.
 */
export function Backdrop({ onPress, style }: BackdropProps) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel="Close"
      onPress={onPress}
      tabIndex={-1}
      style={style}
    />
  );
}
