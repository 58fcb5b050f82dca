import { type ComponentProps } from 'react';
import { type MonthPicker } from '../../../approvals/expenses/MonthPicker';
import { writes } from '../../log';

export const monthPickerProps: ComponentProps<typeof MonthPicker> = {
  data: [
    { name: 'Oct 21', isSelected: false },
    { name: 'Sep 21', isSelected: false },
    { name: 'Jun 21', isSelected: true, showAsDropdown: true },
  ],
  onMonthChange: writes('month changed'),
  onMorePress: writes('open date picker'),
};
