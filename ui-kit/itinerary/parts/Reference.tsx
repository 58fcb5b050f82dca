import { type StyleProp, type TextStyle } from 'react-native';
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
  <CardText color={Color.BLUEY_GREY} style={style}>
    {label}
    <CardText type="medium">{value}</CardText>
  </CardText>
);
