import { type ComponentProps } from 'react';
import { type ExpensePolicySheet } from '../../../approvals/expenses/ExpensePolicySheet';
import { filler } from '../../filler';

const limits: [value: string, expenseLimit?: number, noReceiptLimit?: number][] = [
  ['Air', 5000, 34567],
  ['Flights', 5000, 10000],
  ['Food', 1000, 5000000000000],
  ['Food & Beverages', 1000000000, 10000],
  [`Hotel${filler(32)}`, 1000, 50723543],
  [`hotel10${filler(25)}`, 234567, 1234],
  ['hotel11', 12345, 987654],
  ['hotel3', 87654, 456789],
  ['hotel5', 456789, 987654],
  ['hotel7', 0, 0],
  ['hotel8', 0, 0],
  ['hotel9'],
  ['Hotels', 0, 0],
  ['Internation stay', 0, 0],
  ['Phone', 0, 0],
  ['Travel', 0, 0],
  ['Wifi', 0, 0],
];

export const expensePolicySheetProps: ComponentProps<typeof ExpensePolicySheet> = {
  tableData: limits.map(([value, expenseLimit, noReceiptLimit]) => ({
    value,
    expenseLimit,
    noReceiptLimit,
  })),
};
