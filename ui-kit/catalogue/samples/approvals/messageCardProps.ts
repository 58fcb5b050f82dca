import { type ComponentProps } from 'react';
import { type MessageCard } from '../../../approvals/home/MessageCard';
import { writes } from '../../log';

export const messageCardProps: ComponentProps<typeof MessageCard> = {
  title: 'Welcome to Jorneva, where trips and claims take minutes',
  message:
    'Reimbursements for the claims of March are running a few days late, because the banks were closed. We expect them to reach your account by…',
  dateTime: 'Today, 2:00 PM',
  isRead: false,
  onPress: writes('open image picker'),
};
