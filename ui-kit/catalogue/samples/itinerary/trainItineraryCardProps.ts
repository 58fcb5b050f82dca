import { type ComponentProps } from 'react';
import { type TrainItineraryCard } from '../../../itinerary/train/TrainItineraryCard';
import {
  bookedTrain,
  cancel,
  cardCallbacks,
  day,
  processedChip,
  remarks,
  reschedule,
  stations,
  viewRemarks,
} from '../../legs';

export const trainItineraryCardProps: ComponentProps<typeof TrainItineraryCard> = {
  status: processedChip,
  showStatus: false,
  showPreBookingCard: true,
  tripRequest: { ...day, ...stations, slotDetail: 'Slot: 6PM - 9PM' },
  bookingDetails: {
    ...bookedTrain,
    arrivalDate: { ...day, date: '28' },
    trainClass: 'AC 3 Tier Sleeper',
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
