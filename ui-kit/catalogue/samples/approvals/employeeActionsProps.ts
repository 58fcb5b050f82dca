import { type ComponentProps } from 'react';
import { type EmployeeActions } from '../../../approvals/trips/EmployeeActions';
import { writes } from '../../log';
import { soldOutNotice } from '../../trips';

export const employeeActionsProps: ComponentProps<typeof EmployeeActions> = {
  msg: { type: 'INFO', value: soldOutNotice },
  amount: 2334,
  onPayPress: writes('pay pressed'),
};
