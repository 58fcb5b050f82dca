import { Text, type TextProps, type TextStyle } from 'react-native';

/** In browsers a CSS transition moves the text. */
export function GlidingText({ style, ...rest }: TextProps) {
  return <Text {...rest} style={[glide as TextStyle, style]} />;
}

const glide = {
  transitionProperty: 'font-size, top, left',
  transitionDuration: '200ms',
  transitionTimingFunction: 'ease-in',
};
