import { type ReactNode } from 'react';
import { StyleSheet, View, type ColorValue, type StyleProp, type ViewStyle } from 'react-native';
import { CardText } from './CardText';

interface PillProps {
  text?: string;
  /**
   * Text colour. If `fill` is missing, the colour needs six hexadecimal digits, because the
   * background is made from it.
   */
  color?: string;
  /** Background. By default the text colour at 10 % opacity. */
  fill?: ColorValue;
  border?: ColorValue;
  greyedOut?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  /** Content behind the text. */
  children?: ReactNode;
}

/** A short text in a rounded box that is as wide as the text. */
export function Pill({
  text,
  color,
  fill = color && `${color}1a`,
  border,
  greyedOut = false,
  style,
  testID,
  children,
}: PillProps) {
  return (
    <View
      testID={testID}
      style={[
        styles.pill,
        { backgroundColor: fill },
        border ? { borderWidth: 1, borderColor: border } : null,
        style,
      ]}
    >
      {children}
      <CardText color={color} greyedOut={greyedOut} numberOfLines={1}>
        {text}
      </CardText>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    alignSelf: 'flex-start',
    maxWidth: '100%',
    borderRadius: 11,
    paddingHorizontal: 8,
    paddingVertical: 3,
    overflow: 'hidden',
  },
});
