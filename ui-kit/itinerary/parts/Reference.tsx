import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';
import { CardText } from '../../corporate/CardText';
import { Color } from '../../theme/color';

interface ReferenceProps {
  /** Label with a colon and a space at its end. */
  label: string;
  value?: string | null;
  style?: StyleProp<TextStyle>;
}

/** The reference number of a booking. */
export const Reference = ({ label, value, style }: ReferenceProps) => (
  <CardText color={Color.BLUEY_GREY} style={[styles.shrinking, style]}>
    {label}
    <CardText type="medium">{value}</CardText>
  </CardText>
);

const styles = StyleSheet.create({
  // Lets a long number wrap, although it contains no spaces.
  shrinking: { flexShrink: 1, minWidth: 0 },
});
