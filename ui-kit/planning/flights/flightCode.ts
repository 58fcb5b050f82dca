import { type FlightOption } from '../types';

/** As in "G8-113". */
export const flightCode = ({ airlineCode, flightNumber }: FlightOption) =>
  [airlineCode, flightNumber].filter(Boolean).join('-');
