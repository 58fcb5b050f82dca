import { type ComponentProps } from 'react';
import { type TrainDetailCard } from '../../../itinerary/train/TrainDetailCard';
import { bookedTrain, cancel, cardCallbacks, day, reschedule } from '../../legs';

export const trainDetailCardProps: ComponentProps<typeof TrainDetailCard> = {
  bookingDetails: {
    ...bookedTrain,
    arrivalDate: { ...day, month: 'Dec' },
    trainClass: 'AC 3 Tier Sleeper ',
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
