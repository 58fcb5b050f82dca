import { type ComponentProps } from 'react';
import { type ReceivedCard } from '../../../approvals/trips/ReceivedCard';
import { writesWith } from '../../log';
import { approvalPending, legsOfEachKind, requestedTrip } from '../../trips';

export const receivedTripCardProps: ComponentProps<typeof ReceivedCard> = {
  item: {
    ...requestedTrip,
    requestedBy: 'Asha Verma',
    title: 'Mumbai to Bengaluru',
    travellers: [],
    subTripsIcon: legsOfEachKind,
    status: { ...approvalPending, bgColor: '#ffa23915' },
    actions: [
      { type: 'APPROVE', name: 'Approve' },
      { type: 'DENY', name: 'Reject' },
    ],
  },
  onCardPress: writesWith('card pressed'),
};
