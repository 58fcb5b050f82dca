import { type ComponentProps } from 'react';
import { type CheapFlightOption } from '../../../planning/flights/CheapFlightOption';
import { airlineName, flight } from '../../options';

export const cheapFlightOptionProps: ComponentProps<typeof CheapFlightOption> = {
  priceDifference: 123,
  flightInfo: {
    ...flight,
    airlineName,
    price: '₹2600',
    flightDuration: '1h 50m',
    isOutOfPolicy: true,
  },
};
