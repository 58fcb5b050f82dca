import { type ComponentProps } from 'react';
import { type TrainDetailCard } from '../../../itinerary/train/TrainDetailCard';
import { cancel, cardCallbacks, day, reschedule } from '../../legs';

export const trainDetailCardProps: ComponentProps<typeof TrainDetailCard> = {
  bookingDetails: {
    departureDate: day,
    arrivalDate: { ...day, month: 'Dec' },
    sourceStationCode: 'CSTM',
    source: 'Mumbai',
    destinationStationCode: 'TVC',
    destination: 'Thiruvananthapuram',
    departureTime: '21:00',
    arrivalTime: '09:00',
    sourcePlatform: 1,
    destinationPlatform: 2,
    estimateDuration: '1h 50min',
    trainName: '2222 Coconut Coast Express',
    trainNumber: '2222',
    pnr: '256-99589',
    trainClass: 'AC 3 Tier Sleeper ',
    trainBookingStatus: 'CONFIRMED',
    travellerDetails: [
      { travellerName: 'Asha Verma', seatNo: 'b1, 42' },
      { travellerName: 'Ravi Menon', seatNo: 'b1, 42' },
    ],
  },
  actions: [reschedule, cancel],
  notificationText: 'Some thing to notify',
  actionDisabled: false,
  reduceOpacity: true,
  isGuestEnabled: true,
  testId: 'trainDetailCard',
  ...cardCallbacks,
};
