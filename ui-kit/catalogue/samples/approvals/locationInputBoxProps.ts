import { type ComponentProps } from 'react';
import { type LocationInputBox } from '../../../approvals/expenses/LocationInputBox';
import { writes } from '../../log';

export const locationInputBoxProps: ComponentProps<typeof LocationInputBox> = {
  index: 0,
  value: 'Pune',
  joinBelow: true,
  showRemoveButton: false,
  addRightMargin: true,
  onPress: writes('input box pressed'),
  onRemove: writes('remove stop'),
};
