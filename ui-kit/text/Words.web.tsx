import { type CSSProperties, createContext, use } from 'react';
import { type StyleProp, StyleSheet, Text, type TextProps, type TextStyle } from 'react-native';
import { pressWithKey } from '../utils/pressWithKey';

/** True inside another text, which then sets the size and the line breaks. */
const IsInside = createContext(false);

/**
 * A list of hotels renders about a hundred texts at a time, and most of them only show words. For
 * these a plain element is enough: React Native's `Text` also listens for touches and measures
 * itself.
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

/** In browsers `StyleSheet` is also a function, which React Native's own components call. */
const toCss = StyleSheet as unknown as ToCss;

const styles = StyleSheet.create({
  words: {
    position: 'relative',
    boxSizing: 'border-box',
    // Resets the text style of a button or heading around the words.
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
