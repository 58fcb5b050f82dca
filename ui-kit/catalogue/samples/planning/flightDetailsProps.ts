import { type ComponentProps } from 'react';
import { type FlightDetails } from '../../../planning/flights/FlightDetails';

const date = "Sat, 10 Mar'23";
const countryName = 'India';
const ranchi = { airportCode: 'IXR', airportName: 'Ranchi', countryName, terminal: '' };

export const flightDetailsProps: ComponentProps<typeof FlightDetails> = {
  flightItineraries: [
    {
      source: {
        airport: {
          airportCode: 'DEL',
          airportName: 'Yamuna Plains Airport',
          countryName,
          terminal: '3',
        },
        time: '08:00',
        date,
      },
      duration: '1h 50m',
      destination: { airport: ranchi, time: '09:50', date },
    },
    {
      layover: '1h 45m',
      source: { airport: ranchi, time: '11:35', date },
      duration: '2h 30m',
      destination: {
        airport: { airportCode: 'BOM', airportName: 'Mumbai', countryName, terminal: '1' },
        time: '14:05',
        date,
      },
    },
  ],
};
