import { type ComponentProps } from 'react';
import { type SearchStrip } from '../../../consumer-app/strips/SearchStrip';
import { writes } from '../../log';

export const searchStripProps: ComponentProps<typeof SearchStrip> = {
  checkInDateFormatted: 'Fri, 11 Aug',
  checkOutDateFormatted: 'Sat, 12 Aug',
  guest: 2,
  handleCheckInDatePress: writes('HandleStartDatePress'),
  handleCheckOutDatePress: writes(''),
  handleGuestPress: writes(''),
};
