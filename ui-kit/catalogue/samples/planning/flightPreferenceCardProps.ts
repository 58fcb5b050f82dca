import { type ComponentProps } from 'react';
import { type FlightPreferenceCard } from '../../../planning/flights/FlightPreferenceCard';
import { writes } from '../../log';
import { airlineName, flight } from '../../options';

export const flightPreferenceCardProps: ComponentProps<typeof FlightPreferenceCard> = {
  flightInfo: {
    ...flight,
    airline: airlineName,
    price: '2600',
    sourceAirportCode: 'DEL',
    destinationAirportCode: 'BOM',
    flightDuration: '1h 50 mins',
    preference: 1,
    disablePref: false,
  },
  onPress: writes('Card Pressed'),
  onTapToSetPreferences: writes('Preference button pressed'),
};
