import { memo } from 'react';
import { formattedPrice } from '../../utils/money';
import { AddOnRow } from './AddOnRow';

interface BaggageAddOnProps {
  /** Of the host, which gets it back. */
  item?: unknown;
  baggageDescription?: string;
  price?: number;
  isSelected?: boolean;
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
      price={formattedPrice(price)}
      isSelected={isSelected}
      onPress={() => onPress(item, isSelected)}
    />
  );
});
