import { type ReactNode, type Ref } from 'react';
import {
  type GestureResponderEvent,
  type PressableProps,
  type StyleProp,
  type View,
  type ViewStyle,
} from 'react-native';

/** Called on a press, with the platform's event. */
export type PressHandler = (event: GestureResponderEvent) => void;

export interface FTouchableOpacityProps extends Omit<
  PressableProps,
  'children' | 'disabled' | 'onPress' | 'style'
> {
  ref?: Ref<View>;
  children?: ReactNode;
  disabled?: boolean;
  onPress?: PressHandler;
  /** Opacity while the area is pressed. If it is missing, a press does not change the opacity. */
  activeOpacity?: number;
  style?: StyleProp<ViewStyle>;
}
