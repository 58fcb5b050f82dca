import { type TextFieldProps } from '../../../forms/TextField';
import { filler } from '../../filler';
import { writesWith } from '../../log';

export const textFieldProps: TextFieldProps = {
  label: filler(62),
  placeholder: 'Please enter full name',
  helperText: 'error reported',
  error: true,
  topMargin: 8,
  bottomMargin: 0,
  onChangeText: writesWith('Text =>'),
};
