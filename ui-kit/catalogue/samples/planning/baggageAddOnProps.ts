import { type ComponentProps } from 'react';
import { type BaggageAddOn } from '../../../planning/booking/BaggageAddOn';
import { writes } from '../../log';

export const baggageAddOnProps: ComponentProps<typeof BaggageAddOn> = {
  baggageDescription: 'Additional 30 kg',
  price: 500,
  isSelected: false,
  onPress: writes('pressed'),
};
