import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';
import { CardText } from '../../corporate/CardText';
import { Color } from '../../theme/color';

interface ReferenceProps {
  /** With its colon and the blank behind it. */
  label: string;
  value?: string | null;
  style?: StyleProp<TextStyle>;
}

/** The number under which a booking is known. */
export const Reference = ({ label, value, style }: ReferenceProps) => (
  <CardText color={Color.BLUEY_GREY} style={[styles.shrinking, style]}>
    {label}
    <CardText type="medium">{value}</CardText>
  </CardText>
);

const styles = StyleSheet.create({
  // Breaks a number that is longer than its line, as it has no blank.
  shrinking: { flexShrink: 1, minWidth: 0 },
});
