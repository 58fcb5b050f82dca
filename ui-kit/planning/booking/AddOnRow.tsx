import { type ComponentProps } from 'react';
import { CardText } from '../../corporate/CardText';
import { Color } from '../../theme/color';
import { OptionRow } from '../parts/OptionRow';

interface AddOnRowProps extends ComponentProps<typeof OptionRow> {
  description?: string | null;
  price?: string | number | null;
  priceColor?: string;
}

/** A meal or a piece of baggage that can be added to a flight. */
export const AddOnRow = ({ description, price, priceColor, ...row }: AddOnRowProps) => (
  <OptionRow {...row}>
    <CardText size={14} color={Color.CHARCOAL_GREY_TWO} numberOfLines={2}>
      {description}
    </CardText>
    <CardText size={14} color={priceColor}>
      {price}
    </CardText>
  </OptionRow>
);
