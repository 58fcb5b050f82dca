import { type ComponentProps } from 'react';
import { type FlightFarePlanCard } from '../../../planning/booking/FlightFarePlanCard';

export const flightFarePlanProps: ComponentProps<typeof FlightFarePlanCard> = {
  planTitle: 'Economy basic',
  planPrice: '₹2,500',
  isSelected: true,
  isOutOfPolicy: true,
  planDetails: [
    { title: 'Cabin & checkin bag', value: '7 Kgs & 15 Kgs' },
    { title: 'Date change', value: 'Starting from ₹900' },
    { title: 'Cancellation', value: 'Starting from ₹1000' },
  ],
};
