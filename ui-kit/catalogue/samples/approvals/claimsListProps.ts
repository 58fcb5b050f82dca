import { type ComponentProps } from 'react';
import { type ClaimsList } from '../../../approvals/home/ClaimsList';
import { writes } from '../../log';

const card = {
  cardTitle: 'expense',
  subText: 'approvals',
  quantity: 5,
  cardColor: '#395093',
  cardSecondaryColor: '#4D64A6',
};

export const claimsListProps: ComponentProps<typeof ClaimsList> = {
  cardData: ['1', '2', '3', '4'].map((id) => ({ ...card, id })),
  onPress: writes('expense card pressed'),
};
