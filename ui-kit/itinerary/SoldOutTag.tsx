import { type ViewStyle } from 'react-native';
import { Pill } from '../corporate/Pill';
import { Strings } from '../strings/corporate';
import { Color } from '../theme/color';

/** The label of a leg that is sold out. The props are style properties, such as `marginTop`. */
export function SoldOutTag(style: ViewStyle) {
  return (
    <Pill
      text={Strings.soldOut}
      color={Color.PASTEL_RED}
      fill={Color.PASTEL_RED_10}
      style={style}
    />
  );
}
