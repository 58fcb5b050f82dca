import { type ComponentProps } from 'react';
import { type ExpenseCard } from '../../../approvals/expenses/ExpenseCard';
import { writes } from '../../log';
import { picture } from '../../pictures';

export const expenseCardProps: ComponentProps<typeof ExpenseCard> = {
  title: 'The Copper Ladle',
  expenseType: 'Food',
  expenseIcon: picture('icon/restaurant'),
  date: "23 Dec'23",
  amount: '₹2,000',
  outOfPolicy: true,
  receiptCount: 4,
  viewReceipt: true,
  status: { type: 'APPROVAL_PENDING' },
  showSeparator: true,
  onPress: writes('card pressed'),
  onViewReceipt: writes('open view receipt'),
};
