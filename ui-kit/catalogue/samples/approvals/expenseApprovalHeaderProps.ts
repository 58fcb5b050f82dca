import { type ComponentProps } from 'react';
import { type ExpenseApprovalHeader } from '../../../approvals/expenses/ExpenseApprovalHeader';

export const expenseApprovalHeaderProps: ComponentProps<typeof ExpenseApprovalHeader> = {
  userDetails: { month: "Mar '22", total: 7, amount: 102408 },
};
