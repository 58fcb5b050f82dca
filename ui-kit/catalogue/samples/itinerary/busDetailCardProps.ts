import { type ComponentProps } from 'react';
import { type BusDetailCard } from '../../../itinerary/bus/BusDetailCard';
import { cancel, cardCallbacks, onPhoneNumberClicked, reschedule, ride } from '../../legs';
import { writesWith } from '../../log';

export const busDetailCardProps: ComponentProps<typeof BusDetailCard> = {
  bookingDetails: {
    ...ride,
    busBookingStatus: 'CONFIRMED',
    busName: 'Monsoon Travels',
    busType: 'Sleeper',
    pnr: '12344556',
    coordinatorName: 'Kabir Rao',
    countryCode: '+91',
    coordinatorNo: '0000000000',
    price: '1,400',
    isOutOfPolicy: true,
    arrivalDepartureDayDifference: 1,
    travellerDetails: [
      { travellerName: 'Asha Verma', seatNo: 'b1', seatType: 'AC seater' },
      { travellerName: 'Ravi Menon', seatNo: 'c1', seatType: 'AC sleeper' },
    ],
  },
  actions: [reschedule, cancel],
  actionDisabled: false,
  notificationText: 'Some thing to notify',
  reduceOpacity: true,
  isGuestEnabled: true,
  onPhoneNumberClicked,
  onPNRCopyPress: writesWith('PNR copied'),
  ...cardCallbacks,
};
