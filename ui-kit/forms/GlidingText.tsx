import { type StyleProp, type TextProps, type TextStyle } from 'react-native';
import Animated, { cubicBezier, type CSSTransitionProperties } from 'react-native-reanimated';

interface GlidingTextProps extends Omit<TextProps, 'style'> {
  style: StyleProp<TextStyle>;
}

/** A text that moves smoothly to a new position and size. */
export function GlidingText({ style, ...rest }: GlidingTextProps) {
  return <Animated.Text {...rest} style={[glide, style]} />;
}

const glide: CSSTransitionProperties<TextStyle> = {
  transitionProperty: ['fontSize', 'top', 'left'],
  transitionDuration: 200,
  transitionTimingFunction: cubicBezier(0.42, 0, 1, 1),
};
