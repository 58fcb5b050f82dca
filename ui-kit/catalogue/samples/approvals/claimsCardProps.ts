import { type ComponentProps } from 'react';
import { type ClaimsCard } from '../../../approvals/home/ClaimsCard';
import { writes } from '../../log';

export const claimsCardProps: ComponentProps<typeof ClaimsCard> = {
  type: 'large',
  cardColor: '#395093',
  cardSecondaryColor: '#4D64A6',
  cardTitle: 'claims',
  subText: 'submitted',
  quantity: 8,
  amount: 4550,
  showActionNeeded: true,
  onPress: writes('onclick card'),
};
