import { type ComponentProps } from 'react';
import { type PickerField } from '../../../forms/PickerField';
import { filler } from '../../filler';
import { writes } from '../../log';

export const pickerFieldProps: ComponentProps<typeof PickerField> = {
  label: `${filler(24)};;ß;;${filler(25)}`,
  value: filler(80),
  helperText: filler(86),
  helperTextNumberOfLines: 2,
  error: true,
  topMargin: 8,
  bottomMargin: 8,
  onPress: writes('PickerField Pressed'),
};
