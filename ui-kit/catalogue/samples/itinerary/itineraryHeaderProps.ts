import { type ComponentProps } from 'react';
import { type ItineraryHeader } from '../../../itinerary/trip/ItineraryHeader';
import { filler } from '../../filler';
import { writes } from '../../log';

export const itineraryHeaderProps: ComponentProps<typeof ItineraryHeader> = {
  itinerary: 'Mumbai to Bengaluru',
  tripId: 'Trip ID: 12345',
  status: { key: 'IN_SHORTLISTING', value: 'Processed' },
  tripRequesterInfo: { name: 'Asha Verma', department: filler(77), designation: filler(57) },
  showApprovalStatus: true,
  approvalInfo: { primaryText: 'The trip is pending approval from' },
  paymentDeadline: {
    key: '15 hours 49 mins',
    value: 'left to pay .Else approval shall be cancelled.',
  },
  onBackClick: writes('Back Button pressed'),
  onPressTrack: writes('track pressed'),
};
