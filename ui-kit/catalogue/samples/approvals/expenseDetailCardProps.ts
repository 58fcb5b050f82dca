import { type ComponentProps } from 'react';
import { type ExpenseDetailCard } from '../../../approvals/expenses/ExpenseDetailCard';
import { picture } from '../../pictures';

export const expenseDetailCardProps: ComponentProps<typeof ExpenseDetailCard> = {
  data: {
    name: '25 kms driven',
    expenseDate: '23 March, 2022',
    amount: '₹460',
    status: { type: 'APPROVED' },
    expenseIcon: picture('icon/parking'),
    entitlementDetail: '4 wheeler, ₹12/km',
  },
};
