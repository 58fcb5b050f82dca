import { Pressable } from 'react-native';
import { pressedStyle } from './pressedStyle';
import { type FTouchableOpacityProps } from './types';

/**
 * A pressable area. If the caller sets `activeOpacity`, the area has this opacity while it is
 * pressed.
 */
export function FTouchableOpacity({ activeOpacity, style, ...rest }: FTouchableOpacityProps) {
  return <Pressable style={pressedStyle({ style, activeOpacity })} {...rest} />;
}
