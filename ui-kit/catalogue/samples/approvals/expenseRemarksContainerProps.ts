import { type ComponentProps } from 'react';
import { type ExpenseRemarksContainer } from '../../../approvals/expenses/ExpenseRemarksContainer';
import { filler } from '../../filler';

export const expenseRemarksContainerProps: ComponentProps<typeof ExpenseRemarksContainer> = {
  remarks: [
    { content: filler(120), author: { name: 'Asha Verma', role: 'self' } },
    { content: filler(110), author: { name: 'Meera Joshi', role: 'Manager-1' } },
    { content: filler(140), author: { name: 'Dev Kapoor', role: 'Manager-2' } },
    { author: { name: 'Kabir Nair', role: 'Manager-1' } },
  ],
};
