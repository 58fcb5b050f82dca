import { type ComponentProps } from 'react';
import { type FlightSearchResultCard } from '../../../planning/flights/FlightSearchResultCard';
import { writes } from '../../log';
import { airlineName, flight } from '../../options';

export const flightSearchResultCardProps: ComponentProps<typeof FlightSearchResultCard> = {
  displayShortStop: true,
  flightInfo: {
    ...flight,
    airlineName,
    price: '₹2600',
    departureTime: '18:30 PM',
    arrivalTime: '20:20 AM',
    arrivalDepartureDayDifference: 1,
    flightDuration: '1h 50m',
    stop: '1+ stop',
    isOutOfPolicy: true,
  },
  onPress: writes('Card Pressed'),
};
