import { type ComponentProps } from 'react';
import { type FloatingButton } from '../../../approvals/home/FloatingButton';
import { writes } from '../../log';

export const floatingButtonProps: ComponentProps<typeof FloatingButton> = {
  position: { bottom: 24, right: 24 },
  animationDuration: 250,
  onRaiseTripRequest: writes('trip request raised'),
  onCreateExpense: writes('create expense'),
};
