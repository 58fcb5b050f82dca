/*
 * Builds the style function for `Pressable`. The pressed opacity comes last, so it replaces an
 * opacity from `style`, and 0 is also accepted.
 */
import { type PressableProps } from 'react-native';
import { type FTouchableOpacityProps } from './types';

type Look = Pick<FTouchableOpacityProps, 'style' | 'activeOpacity'>;

export const pressedStyle =
  ({ style, activeOpacity }: Look): PressableProps['style'] =>
  ({ pressed }) => [style, pressed && activeOpacity !== undefined && { opacity: activeOpacity }];
