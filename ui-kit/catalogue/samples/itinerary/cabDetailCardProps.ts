import { type ComponentProps } from 'react';
import { type CabDetailCard } from '../../../itinerary/cab/CabDetailCard';
import { cancel, cardCallbacks, day, onPhoneNumberClicked, reschedule } from '../../legs';

const vehicle = {
  vehicleName: 'White hatchback',
  vehicleNumber: 'XX 00 AB 1234',
  driverName: 'Kabir Rao',
  driverPhone: '0000000000',
  countryCode: '+91',
  bookingId: '12345',
};

export const cabDetailCardProps: ComponentProps<typeof CabDetailCard> = {
  bookingDetails: {
    ...day,
    cabBookingStatus: 'CONFIRMED',
    source: 'Mumbai',
    destination: 'Pune',
    sourceLocality: 'Harbour Road',
    destinationLocality: 'Mill Lane',
    departureTime: '18:30',
    arrivalTime: '22:30',
    estimateDuration: '1h 50min',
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
