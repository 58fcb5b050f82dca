import { type ComponentProps } from 'react';
import { type CabItineraryCard } from '../../../itinerary/cab/CabItineraryCard';
import { filler } from '../../filler';
import { car, cardCallbacks, day, processedChip, remarks, ride, viewRemarks } from '../../legs';

const vehicle = {
  ...car,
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
    ...ride,
    cabBookingStatus: 'CONFIRMED',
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
