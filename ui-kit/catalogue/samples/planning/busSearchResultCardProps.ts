import { type ComponentProps } from 'react';
import { type BusSearchResultCard } from '../../../planning/buses/BusSearchResultCard';
import { writes } from '../../log';

export const busSearchResultCardProps: ComponentProps<typeof BusSearchResultCard> = {
  item: {
    busOperator: 'Monsoon Travels',
    busType: 'Highway cruiser, A/C Seater',
    departureTime: '04:28',
    arrivalTime: '09:40',
    duration: '6h 48mins',
    seatsLeft: '3',
    price: '₹1,400',
    isOutOfPolicy: true,
    arrivalDepartureDayDifference: 2,
    isNextDay: true,
  },
  onCardPress: writes('cardPressed'),
};
