/*
 * Draws one option as a pressable row with its name and a radio icon. The row holds no state: the
 * parent passes `isChosen` and must change it after `onPress`.
 */
import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { FTouchableOpacity } from '../button/FTouchableOpacity';
import { RadioActive, RadioPassive } from '../icons/status';
import { FText } from '../text/FText';

interface RadioRowProps {
  name: string;
  isChosen: boolean;
  onPress: () => void;
  markSide?: 'right' | 'left';
  testID?: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** An option with a radio button, either at the end of the row or in front of the name. */
export function RadioRow({
  name,
  isChosen,
  onPress,
  markSide = 'right',
  testID,
  style,
  textStyle,
}: RadioRowProps) {
  // The name comes before the icon in the markup on both sides. Only the styles below swap them.
  const isLeft = markSide === 'left';
  return (
    <FTouchableOpacity
      testID={testID}
      accessibilityRole="radio"
      aria-checked={isChosen}
      onPress={onPress}
      style={[styles.row, isLeft && styles.markFirst, style]}
    >
      <FText style={[styles.name, isLeft && styles.nameAfterMark, textStyle]}>{name}</FText>
      {isChosen ? <RadioActive /> : <RadioPassive />}
    </FTouchableOpacity>
  );
}

/**
 * With `space-between`, the icon sits at the right end of the row. `row-reverse` starts at the
 * right, so `flex-end` there packs the icon and then the name at the left, and `nameAfterMark`
 * adds the gap between them. `flexShrink` lets a long name wrap instead of pushing the icon out.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  markFirst: { flexDirection: 'row-reverse', justifyContent: 'flex-end' },
  name: { flexShrink: 1, fontSize: 16, lineHeight: 21 },
  nameAfterMark: { marginLeft: 10 },
});
