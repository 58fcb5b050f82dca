import { type ReactNode } from 'react';
import {
  StyleSheet,
  View,
  type Insets,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { FTouchableOpacity } from '../button/FTouchableOpacity';
import { type PressHandler } from '../button/types';
import { Color } from '../theme/color';
import { CardText } from './CardText';

interface TitleRowProps {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  /** Content at the right end of the row. A text is a link if `onEndPress` is given. */
  end?: ReactNode;
  endStyle?: StyleProp<TextStyle>;
  onEndPress?: PressHandler;
  hitSlop?: number | Insets;
  /** Test id of the link. */
  testID?: string;
  style?: StyleProp<ViewStyle>;
}

/** A heading, with other content at the right end of the row. */
export function TitleRow({
  title,
  titleStyle,
  end,
  endStyle,
  onEndPress,
  hitSlop,
  testID,
  style,
}: TitleRowProps) {
  const isText = typeof end === 'string';
  return (
    <View style={[styles.row, style]}>
      <CardText type="medium" size={14} role="heading" style={[styles.title, titleStyle]}>
        {title}
      </CardText>
      {isText && onEndPress ? (
        <FTouchableOpacity
          accessibilityRole="button"
          onPress={onEndPress}
          hitSlop={hitSlop}
          testID={testID}
        >
          <CardText type="medium" color={Color.DODGER_BLUE} style={endStyle}>
            {end}
          </CardText>
        </FTouchableOpacity>
      ) : isText ? (
        <CardText style={endStyle}>{end}</CardText>
      ) : (
        end
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  title: { flexShrink: 1 },
});
