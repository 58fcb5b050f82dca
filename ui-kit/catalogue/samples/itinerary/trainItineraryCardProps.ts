import { type ComponentProps } from 'react';
import { type TrainItineraryCard } from '../../../itinerary/train/TrainItineraryCard';
import {
  cancel,
  cardCallbacks,
  day,
  processedChip,
  remarks,
  reschedule,
  viewRemarks,
} from '../../legs';

const stations = {
  sourceStationCode: 'CSTM',
  source: 'Mumbai',
  destinationStationCode: 'TVC',
  destination: 'Thiruvananthapuram',
};

export const trainItineraryCardProps: ComponentProps<typeof TrainItineraryCard> = {
  status: processedChip,
  showStatus: false,
  showPreBookingCard: true,
  tripRequest: { ...day, ...stations, slotDetail: 'Slot: 6PM - 9PM' },
  bookingDetails: {
    ...stations,
    trainBookingStatus: 'CONFIRMED',
    departureDate: day,
    arrivalDate: { ...day, date: '28' },
    departureTime: '21:00',
    arrivalTime: '09:00',
    sourcePlatform: 1,
    destinationPlatform: 2,
    estimateDuration: '1h 50min',
    trainName: '2222 Coconut Coast Express',
    trainNumber: '2222',
    trainClass: 'AC 3 Tier Sleeper',
    pnr: '256-99589',
  },
  remarks,
  actions: [reschedule, cancel, viewRemarks],
  showLine: true,
  hideIcon: false,
  showInfo: false,
  timelineGreyed: true,
  actionDisabled: false,
  hideChevron: false,
  reduceOpacity: false,
  ...cardCallbacks,
};
