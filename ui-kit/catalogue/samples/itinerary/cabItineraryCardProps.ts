import { type ComponentProps } from 'react';
import { type CabItineraryCard } from '../../../itinerary/cab/CabItineraryCard';
import { filler } from '../../filler';
import { cardCallbacks, day, processedChip, remarks, viewRemarks } from '../../legs';

const vehicle = {
  vehicleName: 'White hatchback',
  vehicleNumber: 'XX 00 AB 1234',
  bookingId: '1234567',
};

export const cabItineraryCardProps: ComponentProps<typeof CabItineraryCard> = {
  status: processedChip,
  showStatus: false,
  showPreBookingCard: false,
  tripRequest: {
    ...day,
    pickupTime: '07:00 PM',
    source: `Mumbai ${filler(34)}`,
    destination: `Pune ${filler(25)}`,
    sourceLocality: `Harbour Road ${filler(30)}`,
    destinationLocality: `Mill Lane ${filler(30)}`,
  },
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
    vehicleDetails: [vehicle, vehicle, vehicle],
  },
  remarks,
  actions: [viewRemarks],
  showLine: true,
  hideIcon: false,
  showInfo: true,
  notificationText: 'This is notification text',
  timelineGreyed: false,
  actionDisabled: false,
  hideChevron: false,
  reduceOpacity: false,
  ...cardCallbacks,
};
