import { type ComponentProps } from 'react';
import { type CheaperFareInfo } from '../../../itinerary/sheets/CheaperFareInfo';

export const cheaperFareInfoProps: ComponentProps<typeof CheaperFareInfo> = {
  cheaperFare: 123,
  reasonsList: ['Leaves too early', 'Arrives too late'],
};
