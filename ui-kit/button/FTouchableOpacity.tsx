import { Pressable } from 'react-native';
import { pressedStyle } from './pressedStyle';
import { type FTouchableOpacityProps } from './types';

/** A pressable area. It dims under the finger only where the caller asks for it. */
export function FTouchableOpacity({ activeOpacity, style, ...rest }: FTouchableOpacityProps) {
  return <Pressable style={pressedStyle({ style, activeOpacity })} {...rest} />;
}
