import { Pressable, type StyleProp, type ViewStyle } from 'react-native';

interface BackdropProps {
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The place beside a sheet or dialog. Touching it closes what is open. */
export function Backdrop({ onPress, style }: BackdropProps) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel="Close"
      onPress={onPress}
      style={style}
    />
  );
}
