import { type CSSProperties, createContext, use } from 'react';
import { type StyleProp, StyleSheet, Text, type TextProps, type TextStyle } from 'react-native';
import { pressWithKey } from '../utils/pressWithKey';

/** True if a text is inside another text. The outer text then sets the size and the line breaks. */
const IsInside = createContext(false);

/**
 * Renders a text that only shows words as a plain `div`. React Native's `Text` is slower, because
 * it also listens for touches and measures itself. A list of hotels renders about a hundred texts
 * at a time.
 */
export function Words(props: TextProps) {
  const { testID, style, numberOfLines, children, ...further } = props;
  const isPlain =
    !use(IsInside) &&
    Object.keys(further).length === 0 &&
    (numberOfLines ?? 1) === 1 &&
    [children].flat().every((part) => typeof part !== 'object');
  if (!isPlain) {
    return (
      <IsInside value>
        <Text
          {...(props.role === 'heading' && { 'aria-level': 2 })}
          {...props}
          {...(props.onPress && { onKeyDownCapture: pressWithKey })}
        />
      </IsInside>
    );
  }

  const [className, rest] = toCss([styles.words, numberOfLines === 1 && styles.oneLine, style]);
  return (
    <div data-testid={testID} className={className} style={rest}>
      {children}
    </div>
  );
}

type ToCss = (style: StyleProp<TextStyle>) => [className: string, rest?: CSSProperties];

/**
 * In browsers `StyleSheet` is also a function that returns a CSS class and an inline style. React
 * Native's own components call it, too.
 */
const toCss = StyleSheet as unknown as ToCss;

const styles = StyleSheet.create({
  words: {
    position: 'relative',
    boxSizing: 'border-box',
    // Without these values the words would inherit the text style of a button or heading around
    // them.
    fontSize: 14,
    fontStyle: 'normal',
    fontWeight: 'normal',
    textAlign: 'left',
    whiteSpace: 'pre-wrap',
    overflowWrap: 'break-word',
  } as TextStyle,
  oneLine: {
    maxWidth: '100%',
    overflow: 'hidden',
    textOverflow: 'ellipsis',
    whiteSpace: 'nowrap',
  } as TextStyle,
});
