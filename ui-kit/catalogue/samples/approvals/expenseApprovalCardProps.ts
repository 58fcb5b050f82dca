import { type ComponentProps } from 'react';
import { type ExpenseApprovalCard } from '../../../approvals/expenses/ExpenseApprovalCard';
import { writes } from '../../log';
import { picture } from '../../pictures';

export const expenseApprovalCardProps: ComponentProps<typeof ExpenseApprovalCard> = {
  item: {
    date: '23 Mar',
    expenseIcon: picture('icon/restaurant'),
    title: 'The Copper Ladle',
    amount: '₹536',
    expenseType: 'food',
    outOfPolicy: true,
    viewReceipt: true,
  },
  onPress: writes('view receipt'),
  _onPressCheckbox: writes('check box'),
};
