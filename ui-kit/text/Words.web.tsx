import { type CSSProperties, createContext, use } from 'react';
import { type StyleProp, StyleSheet, Text, type TextProps, type TextStyle } from 'react-native';
import { pressWithKey } from '../utils/pressWithKey';

/** Whether the words stand inside others, whose size and lines they share. */
const IsInside = createContext(false);

/**
 * A list of hotels draws a hundred texts at a time, and most only show words. Those are plain
 * elements; the browser's general text also listens for touches and watches its own size.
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

/** In browsers the style sheet can be called, as all components do. */
const toCss = StyleSheet as unknown as ToCss;

const styles = StyleSheet.create({
  words: {
    position: 'relative',
    boxSizing: 'border-box',
    // A button or a heading around them has looks of its own.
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
