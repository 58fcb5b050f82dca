import { type ComponentProps } from 'react';
import { type AddOnsInfo } from '../../../itinerary/sheets/AddOnsInfo';

export const addOnsInfoInfoProps: ComponentProps<typeof AddOnsInfo> = {
  mealCount: 4,
  baggageIncluded: true,
  seatCount: 6,
};
