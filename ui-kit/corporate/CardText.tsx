import { type ColorValue } from 'react-native';
import { FText, type FTextProps } from '../text/FText';
import { Color } from '../theme/color';
import { useGreyed } from './greyed';

export interface CardTextProps extends FTextProps {
  /**
   * Font size: 16 for prices and times, 14 for names and headings, 12 for other texts, 10 for
   * notes.
   */
  size?: number;
  color?: ColorValue;
}

/**
 * A text on a card. By default the text is grey if the card is greyed out. `greyedOut` overrides
 * this default.
 */
export function CardText({
  size = 12,
  color = Color.DARK,
  greyedOut,
  style,
  ...rest
}: CardTextProps) {
  const isCardGreyed = useGreyed();
  return (
    <FText
      greyedOut={greyedOut ?? isCardGreyed}
      {...rest}
      style={[{ fontSize: size, lineHeight: Math.round(size * 1.35), color }, style]}
    />
  );
}
