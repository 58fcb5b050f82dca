import { type ComponentProps } from 'react';
import { type CabDetailCard } from '../../../itinerary/cab/CabDetailCard';
import { cancel, car, cardCallbacks, onPhoneNumberClicked, reschedule, ride } from '../../legs';

const vehicle = {
  ...car,
  driverName: 'Kabir Rao',
  driverPhone: '0000000000',
  countryCode: '+91',
  bookingId: '12345',
};

export const cabDetailCardProps: ComponentProps<typeof CabDetailCard> = {
  bookingDetails: {
    ...ride,
    cabBookingStatus: 'CONFIRMED',
    vehicleDetails: [vehicle, vehicle],
  },
  actions: [reschedule, cancel],
  actionDisabled: false,
  notificationText: 'Some thing to notify',
  reduceOpacity: true,
  testId: 'cabDetailCard',
  onPhoneNumberClicked,
  ...cardCallbacks,
};
