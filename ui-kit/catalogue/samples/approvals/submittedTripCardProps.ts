import { type ComponentProps } from 'react';
import { type SubmittedTripCard } from '../../../approvals/trips/SubmittedTripCard';
import { writesWith } from '../../log';
import { approvalPending, legsOfEachKind, requestedTrip } from '../../trips';

export const submittedTripCardProps: ComponentProps<typeof SubmittedTripCard> = {
  item: {
    ...requestedTrip,
    requestType: 'FLIGHT_AND_HOTEL',
    title: 'Meeting with a client',
    travellers: ['Asha Verma', 'Ravi Menon'],
    subTripsIcon: legsOfEachKind,
    status: { ...approvalPending, bgColor: '#fef5eb' },
    actions: [
      { type: 'SEND_REMINDER', name: 'Send Reminder' },
      { type: 'VIEW_OPTIONS', name: 'View options' },
    ],
  },
  onCardPress: writesWith('card pressed'),
  onActionPress: writesWith('Action Pressed'),
};
