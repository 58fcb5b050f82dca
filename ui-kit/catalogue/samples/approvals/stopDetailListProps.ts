import { type ComponentProps } from 'react';
import { type StopsDetail } from '../../../approvals/expenses/StopsDetail';

const office = { name: 'Jorneva office, Mill Lane' };
const tower = { name: 'Harbour Tower' };

export const stopDetailListProps: ComponentProps<typeof StopsDetail.List> = {
  data: [office, tower, office, tower, office, tower],
};
