import { Text, type TextProps, type TextStyle } from 'react-native';

/** The browser can do it by itself. */
export function GlidingText({ style, ...rest }: TextProps) {
  return <Text {...rest} style={[glide as TextStyle, style]} />;
}

const glide = {
  transitionProperty: 'font-size, top, left',
  transitionDuration: '200ms',
  transitionTimingFunction: 'ease-in',
};
