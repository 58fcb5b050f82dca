import { type ComponentProps } from 'react';
import { type AdaptiveFormField } from '../../../forms/AdaptiveFormField';
import { filler } from '../../filler';
import { writesWith } from '../../log';

type AdaptiveFormFieldProps = ComponentProps<typeof AdaptiveFormField>;

export const adaptiveFormFieldProps = {
  fieldType: { key: 'TEXT', value: '' },
  fieldName: '',
  helperText: filler(86),
  error: false,
  returnKeyType: 'next',
  keyboardType: 'default',
  maxLength: 100,
  marginTop: 0,
  bottomMargin: 8,
  iconStyle: {},
  onChangeText: writesWith('Text =>'),
  onSubmitEditing: () => {},
  onLayout: () => {},
  onPressSheet: () => {},
  // Some callers pass a callback as `blurOnSubmit`. The callback has the same effect as `true`.
  blurOnSubmit: (() => {}) as unknown as boolean,
} as AdaptiveFormFieldProps;
