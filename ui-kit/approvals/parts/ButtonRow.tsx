import { type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { CardText } from '../../corporate/CardText';
import { Separator } from '../../separators/Separator';
import { Color } from '../../theme/color';

export type Amount = string | number | null;

/** Style of a button next to the amount. `flexBasis` is the width that the longest label needs. */
export const actionButton = { flexGrow: 5, flexShrink: 1, flexBasis: 84 } as const;

interface ButtonRowProps {
  /** The price, already formatted. */
  amount?: Amount;
  /** Buttons in the style `actionButton`. */
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** Shows the price of a request, and the buttons for the request. */
export function ButtonRow({ amount, children, style }: ButtonRowProps) {
  return (
    <View style={[styles.row, style]}>
      {amount ? (
        <View style={styles.amount}>
          <CardText type="medium" size={18}>
            {amount}
          </CardText>
          <CardText size={10} color={Color.GREY_PURPLE}>
            Incl GST & Fees
          </CardText>
        </View>
      ) : null}
      {children}
    </View>
  );
}

/** Separates the buttons from the content above them. */
export const GreyBand = () => <Separator style={styles.band} />;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8, padding: 16 },
  // The amount never shrinks, so that its number does not wrap.
  amount: { flexGrow: 6, flexShrink: 0 },
  band: { height: 8 },
});
