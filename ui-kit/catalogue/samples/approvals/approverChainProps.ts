import { type ComponentProps } from 'react';
import { type ApproverChain } from '../../../approvals/trips/ApproverChain';

const approver = {
  timeOfStatusUpdate: "11 Sep'22, 02:30",
  waiting: false,
  delegatedApprover: { name: 'Kabir Nair', designation: 'Admin' },
};

export const approverChainProps: ComponentProps<typeof ApproverChain> = {
  title: 'Request approval status',
  inItinerary: true,
  data: [
    { ...approver, primaryText: 'Meera Joshi', designation: 'Manager' },
    { ...approver, primaryText: 'Dev Kapoor', designation: 'Senior Manager' },
  ],
};
