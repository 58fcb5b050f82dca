import { type ComponentProps } from 'react';
import { type TripListingCard } from '../../../approvals/trips/TripListingCard';
import { writesWith } from '../../log';
import { requestedTrip } from '../../trips';

export const tripListingCardProps: ComponentProps<typeof TripListingCard> = {
  item: {
    ...requestedTrip,
    title: 'Team meeting in Pune',
    isProcessing: false,
    subTripsIcon: [{ key: 'HOTEL' }, { key: 'BUS' }, { key: 'FLIGHT' }],
    actionsDisabled: true,
  },
  onCardPress: writesWith('card pressed'),
};
