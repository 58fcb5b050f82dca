import { type ComponentProps } from 'react';
import { type Checkbox } from '../../../forms/Checkbox';
import { writes } from '../../log';

export const checkboxProps: ComponentProps<typeof Checkbox> = {
  isChecked: true,
  toggleChecked: writes('toggle Pressed'),
};
