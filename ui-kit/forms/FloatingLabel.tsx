import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';
import { Color } from '../theme/color';
import { GlidingText } from './GlidingText';

/** All names of fields have it. */
export const labelFace = { fontFamily: 'Rubik-Regular' };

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
        isRaised
          ? { fontSize: 12, top: -10, left: raisedLeft }
          : { fontSize: 14, top: 13, left: -4 },
        styles.label,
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
    // A touch on the resting label is meant for the input below it.
    pointerEvents: 'none',
    paddingHorizontal: 4,
    lineHeight: 18,
    color: Color.GREY_PURPLE,
    // Hides the border behind the raised label.
    backgroundColor: Color.WHITE,
  },
});
