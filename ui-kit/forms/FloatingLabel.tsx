import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';
import { Color } from '../theme/color';
import { GlidingText } from './GlidingText';

/** All names of fields have it. */
export const labelFace = { fontFamily: 'Rubik-Regular' };

/** Of a name on the border, low, since its background would hide the value below. */
export const raisedSize = { fontSize: 12, lineHeight: 14 };

interface FloatingLabelProps {
  children: string;
  isRaised: boolean;
  /** How far the label moves sideways on its way up, for fields that start with an icon. */
  raisedLeft: number;
  style: StyleProp<TextStyle>;
}

/** The name of a field: inside it while it is empty, on its border otherwise. */
export function FloatingLabel({ children, isRaised, raisedLeft, style }: FloatingLabelProps) {
  return (
    <GlidingText
      // The input carries the same name.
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
    // Its middle stays in its place, however large the text is.
    transform: [{ translateY: '-50%' }],
    // A touch on the resting label is meant for the input below it.
    pointerEvents: 'none',
    paddingHorizontal: 4,
    color: Color.GREY_PURPLE,
    // Hides the border behind the raised label.
    backgroundColor: Color.WHITE,
  },
});
