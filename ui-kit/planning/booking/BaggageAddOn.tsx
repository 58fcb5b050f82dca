/*
 * Draws a piece of baggage as an `AddOnRow` with a formatted price, and reports a press together
 * with the unchanged `item`.
 */
import { memo } from 'react';
import { type Numbers, type Texts } from '../../itinerary/types';
import { formattedPrice } from '../../utils/money';
import { AddOnRow } from './AddOnRow';

interface BaggageAddOnProps extends Texts<'baggageDescription'>, Numbers<'price'> {
  /** The app can pass any value here. The card passes the value to `onPress`. */
  item?: unknown;
  isSelected?: boolean;
  /**
   * `isSelected` is the state before the press, so true means that the user pressed a row that was
   * already selected.
   */
  onPress(item: unknown, isSelected: boolean): void;
}

export const BaggageAddOn = memo(function BaggageAddOn({
  item,
  baggageDescription,
  price,
  isSelected = false,
  onPress,
}: BaggageAddOnProps) {
  return (
    <AddOnRow
      testID="baggageAddOn"
      description={baggageDescription}
      price={formattedPrice(price ?? undefined)}
      isSelected={isSelected}
      onPress={() => onPress(item, isSelected)}
    />
  );
});
