import {
  Pressable,
  type GestureResponderEvent,
  type PressableProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

interface FTouchableOpacityProps extends Omit<PressableProps, 'disabled' | 'onPress' | 'style'> {
  disabled?: boolean;
  onPress?: (event: GestureResponderEvent) => void;
  activeOpacity?: number;
  style?: StyleProp<ViewStyle>;
}

/** A pressable area. It dims under the finger only where the caller asks for it. */
export function FTouchableOpacity({ activeOpacity, style, ...rest }: FTouchableOpacityProps) {
  return (
    <Pressable
      style={({ pressed }) => [
        style,
        pressed && activeOpacity !== undefined && { opacity: activeOpacity },
      ]}
      {...rest}
    />
  );
}
