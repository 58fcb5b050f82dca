import { type ComponentProps } from 'react';
import { type HotelFarePlanCard } from '../../../planning/booking/HotelFarePlanCard';

export const hotelFarePlanProps: ComponentProps<typeof HotelFarePlanCard> = {
  planTitle:
    'Room with breakfast + tea/coffee + lunch + dinner + extra add-ons + lorem ipsum +lorem',
  planPrice: '$2500',
  gstIncluded: false,
  isSelected: true,
  isOutOfPolicy: true,
  isFreeCancellation: true,
};
