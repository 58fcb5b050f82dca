import { Pressable } from 'react-native';
import { pressedStyle } from './pressedStyle';
import { type FTouchableOpacityProps } from './types';

/** A pressable area. It is dimmed while pressed only if the caller sets `activeOpacity`. */
export function FTouchableOpacity({ activeOpacity, style, ...rest }: FTouchableOpacityProps) {
  return <Pressable style={pressedStyle({ style, activeOpacity })} {...rest} />;
}
