/*
 * Shows what a hotel costs: the discount above, a crossed-out higher price beside the current one,
 * and a message below. Without a current price nothing appears, while each of the other parts can
 * drop out by itself.
 */
import { StyleSheet, View } from 'react-native';
import { FText } from '../../text/FText';
import { Color } from '../../theme/color';
import { formattedPrice, tID } from '../../utils';
import { type ShownHotel } from './readHotel';

type PriceBlockProps = Pick<ShownHotel, 'preAppliedDiscount' | 'rackPrice' | 'price' | 'priceMsg'>;

export function PriceBlock({ preAppliedDiscount, rackPrice, price, priceMsg }: PriceBlockProps) {
  // Tests for undefined and not for a falsy value, so a price of 0 is still shown.
  if (price === undefined) return null;
  // With a price of 2850, a rackPrice of 5000 is shown as "₹5,000", while 2850, 0 and undefined
  // give null. Only a higher price makes sense after "instead of".
  const priceBefore = rackPrice && rackPrice > price ? formattedPrice(rackPrice) : null;
  return (
    <View testID={tID('container-priceContainer')} style={styles.block}>
      {preAppliedDiscount ? (
        <FText weight={500} testID={tID('label-priceOffText')} style={styles.discount}>
          {`${preAppliedDiscount}% off`}
        </FText>
      ) : null}
      <View testID={tID('container-price')} style={styles.prices}>
        {priceBefore ? (
          <FText
            testID={tID('label-rackPrice')}
            // The label says "instead of", because screen readers do not say that the price is
            // crossed out.
            accessibilityLabel={`instead of ${priceBefore}`}
            style={styles.rackPrice}
          >
            {priceBefore}
          </FText>
        ) : null}
        <FText weight={500} testID={tID('label-discountedPrice')} style={styles.price}>
          {formattedPrice(price)}
        </FText>
      </View>
      {priceMsg ? (
        <FText testID={tID('label-priceAndGstText')} style={styles.message}>
          {priceMsg}
        </FText>
      ) : null}
    </View>
  );
}

/**
 * The block stays at the lower right: alignSelf puts it at the bottom of the row beside a taller
 * list of benefits, and marginLeft pushes it to the right if there is no list.
 */
const styles = StyleSheet.create({
  block: { alignSelf: 'flex-end', alignItems: 'flex-end', marginLeft: 'auto' },
  discount: { marginBottom: 4, fontSize: 12, color: Color.DARK_SEA_FOAM },
  prices: { flexDirection: 'row', alignItems: 'baseline', gap: 5 },
  rackPrice: {
    fontSize: 12,
    lineHeight: 14,
    color: Color.GREY_A9,
    textDecorationLine: 'line-through',
  },
  price: { fontSize: 20, lineHeight: 24, color: Color.BLUE_1E },
  message: { fontSize: 12, lineHeight: 14, color: Color.GREY_A9 },
});
