import { type ComponentProps } from 'react';
import { type BusItineraryCard } from '../../../itinerary/bus/BusItineraryCard';
import { cardCallbacks, day, processedChip, remarks, viewRemarks } from '../../legs';

const locality =
  'Behind the old textile mill, next to the flower market, Lower Harbour Road, eastern side';

const bus = {
  ...day,
  month: 'Dec',
  source: 'Mumbai',
  destination: 'Pune',
  sourceLocality: locality,
  destinationLocality: locality,
  departureTime: '18:30',
  arrivalTime: '22:30',
  totalDuration: '1h 50min',
  busOperator: 'Monsoon Travels',
  price: '₹1,400',
  isOutOfPolicy: true,
  isPriceFetched: true,
};

export const busItineraryCardProps: ComponentProps<typeof BusItineraryCard> = {
  status: processedChip,
  showStatus: false,
  showPreBookingCard: true,
  tripRequest: { ...bus, slotDetail: 'Slot: 07:00 PM - 09:00 PM', busType: 'Sleeper' },
  bookingDetails: {
    ...bus,
    busType: 'Air-conditioned sleeper and seater (2+1), with charging points and blankets',
    pnr: '12345645689',
    arrivalDepartureDayDifference: 1,
  },
  remarks,
  actions: [viewRemarks],
  showLine: true,
  hideIcon: false,
  showInfo: false,
  notificationText: 'This is notification text',
  timelineGreyed: false,
  actionDisabled: false,
  hideChevron: true,
  reduceOpacity: false,
  isProcessing: false,
  ...cardCallbacks,
};
