import { picture } from './pictures';

/** A flight that can be chosen. */
export const flight = {
  airlineCode: 'G8',
  flightNumber: '113',
  airlineIcon: picture('brand/skylark'),
  departureTime: '18:30',
  arrivalTime: '20:20',
  stops: 'Non stop',
};

export const airlineName = 'Skylark Air';
