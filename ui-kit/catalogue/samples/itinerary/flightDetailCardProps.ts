import { type ComponentProps } from 'react';
import { type FlightDetailCard } from '../../../itinerary/flight/FlightDetailCard';
import { filler } from '../../filler';
import {
  cancel,
  cardCallbacks,
  day,
  onSubTripInfoPress,
  policyTexts,
  reschedule,
} from '../../legs';
import { writes } from '../../log';
import { picture } from '../../pictures';

const ticketNo = 'asd';

export const flightDetailCardProps: ComponentProps<typeof FlightDetailCard> = {
  title: 'Return Flight',
  tripDetails: {
    ...day,
    sourceAirportCode: 'BOM',
    destinationAirportCode: 'BLR',
    sourceAirportTerminal: 'Terminal 2',
    destinationAirportTerminal: 'Terminal 3',
    departureTime: '18:30',
    arrivalTime: '22:30',
    airlineCode: '6G',
    flightNumber: '717',
    pnr: 'GBLP6Q',
    totalDuration: '1h 50min',
    airline: 'Monsoon Airways',
    flightBookingStatus: 'CONFIRMED',
    stop: 'Non stop',
    price: '₹2600',
    isOutOfPolicy: true,
    airlineIcon: picture('brand/monsoon'),
    mealCount: 3,
    travelersInfo: [
      {
        name: 'Asha Verma',
        ticketNo,
        isPrimary: true,
        sourceDestinationWiseAddOns: {
          'GOI - HYD': 'A, meal',
          'HYD - BLR': 'Meal',
          'DEL - BLR': 'Baggage',
        },
      },
      {
        name: 'Ravi Menon',
        ticketNo,
        isPrimary: false,
        sourceDestinationWiseAddOns: { 'GOI - HYD': 'A, meal', 'DEL - GOI': 'F, meal' },
      },
      { name: `Meera Joshi ${filler(60)}`, ticketNo },
      { name: 'Kabir Rao', ticketNo },
    ],
  },
  actions: [reschedule, cancel, { type: 'SUPPORT' }],
  actionsDisabled: false,
  notificationText: 'Some thing to notify',
  reduceOpacity: false,
  travelClass: '',
  outOfPolicyReasons: policyTexts,
  isGuestEnabled: true,
  testId: 'FlightDetailCard',
  onContactSupportPress: writes('contact support pressed'),
  onSubTripInfoPress,
  ...cardCallbacks,
};
