import { type ComponentProps } from 'react';
import { type TripStatus } from '../../../itinerary/TripStatus';
import { Color } from '../../../theme/color';

export const tripStatusProps: ComponentProps<typeof TripStatus> = {
  statusObj: {
    key: 'APPROVAL_PENDING',
    value: 'Approval Pending',
    bgColor: `${Color.MANGO}1a`,
    textColor: Color.MANGO,
  },
};
