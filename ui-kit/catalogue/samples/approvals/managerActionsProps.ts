import { type ComponentProps } from 'react';
import { type ManagerActions } from '../../../approvals/trips/ManagerActions';
import { writes } from '../../log';
import { soldOutNotice } from '../../trips';

export const managerActionsProps: ComponentProps<typeof ManagerActions> = {
  msg: { type: 'ERROR', value: soldOutNotice },
  isSubTripSoldOut: true,
  amount: '$100',
  testId: 'managerActionsTestId',
  actions: [
    { type: 'REQUEST_MODIFICATION', name: 'Request for modification' },
    { type: 'APPROVE', name: 'Approve' },
    { type: 'DENY', name: 'Deny' },
  ],
  onApprovePress: writes('approve pressed'),
};
