import { type ReactNode } from 'react';
import {
  type GestureResponderEvent,
  type PressableProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

export interface FTouchableOpacityProps extends Omit<
  PressableProps,
  'children' | 'disabled' | 'onPress' | 'style'
> {
  children?: ReactNode;
  disabled?: boolean;
  onPress?: (event: GestureResponderEvent) => void;
  /** How far the area dims under the finger; it does not without. */
  activeOpacity?: number;
  style?: StyleProp<ViewStyle>;
}
