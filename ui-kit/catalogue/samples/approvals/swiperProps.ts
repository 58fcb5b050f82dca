import { type ComponentProps } from 'react';
import { type Swiper } from '../../../approvals/receipts/Swiper';
import { writes } from '../../log';
import { picture } from '../../pictures';

export const swiperProps: ComponentProps<typeof Swiper> = {
  itemData: {
    receipts: Array.from({ length: 7 }, () => picture('hotel/3/1')),
    name: 'The Copper Ladle',
    notes: 'Dinner with a client after the workshop',
    expenseDate: '23, Nov 2021',
    amount: '2450.40',
  },
  count: 0,
  updateView: writes('update view callback'),
};
