import { type ComponentProps } from 'react';
import { type FloatingAction } from '../../../approvals/home/FloatingAction';
import { writes } from '../../log';

export const floatingActionProps: ComponentProps<typeof FloatingAction> = {
  floatingAction: false,
  setFloatingAction: writes('setFloatingAction'),
  onPressTripRequest: writes('Trip Request'),
  onPressExpenseClaim: writes('Expense claim'),
};
