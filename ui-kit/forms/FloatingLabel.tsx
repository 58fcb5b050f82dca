import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';
import { Color } from '../theme/color';
import { GlidingText } from './GlidingText';

/** Font of all field labels. */
export const labelFace = { fontFamily: 'Rubik-Regular' };

/**
 * Size of a label on the border of its field. With a larger `lineHeight` the label would cover the
 * value below.
 */
export const raisedSize = { fontSize: 12, lineHeight: 14 };

interface FloatingLabelProps {
  children: string;
  isRaised: boolean;
  /** Left position of the raised label, which differs for fields that start with an icon. */
  raisedLeft: number;
  style: StyleProp<TextStyle>;
}

/**
 * The label of a field. It is inside the field while the field is empty, and on the border
 * otherwise.
 */
export function FloatingLabel({ children, isRaised, raisedLeft, style }: FloatingLabelProps) {
  return (
    <GlidingText
      // Screen readers skip this text, because the input has the same label.
      aria-hidden
      numberOfLines={1}
      style={[
        styles.label,
        isRaised
          ? { ...raisedSize, top: -1, left: raisedLeft }
          : { fontSize: 14, lineHeight: 18, top: 22, left: -4 },
        style,
        labelFace,
      ]}
    >
      {children}
    </GlidingText>
  );
}

const styles = StyleSheet.create({
  label: {
    position: 'absolute',
    // Moves the label up by half its height, so that its middle is in the same place for every text
    // size.
    transform: [{ translateY: '-50%' }],
    // A touch on the label must reach the input below it.
    pointerEvents: 'none',
    paddingHorizontal: 4,
    color: Color.GREY_PURPLE,
    // The white background hides the border of the field behind the raised label.
    backgroundColor: Color.WHITE,
  },
});
