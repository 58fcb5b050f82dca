import { type Ref } from 'react';
import { type StyleProp, type ViewStyle } from 'react-native';
import { type PressHandler } from '../button/types';
import { CUSTOM_FIELDS_TYPE } from '../enums/published';
import { ChevronDown } from '../icons/arrows';
import { Color } from '../theme/color';
import { PickerField } from './PickerField';
import { TextField, type TextFieldHandle, type TextFieldProps } from './TextField';

type PassedToTextField = Pick<
  TextFieldProps,
  | 'blurOnSubmit'
  | 'icon'
  | 'iconStyle'
  | 'keyboardType'
  | 'maxLength'
  | 'onChangeText'
  | 'onLayout'
  | 'onSubmitEditing'
  | 'returnKeyType'
>;

/** A value of `CUSTOM_FIELDS_TYPE`, alone or as the `key` of a record from the server. */
export type FieldType = string | { key: string } | null;

interface AdaptiveFormFieldProps extends PassedToTextField {
  /** Gets the input of a text field. A field that opens a sheet does not set the ref. */
  ref?: Ref<TextFieldHandle>;
  fieldName?: string | null;
  fieldType?: FieldType;
  fieldValue?: string | null;
  onPressSheet?: PressHandler;
  marginTop?: number;
  bottomMargin?: number;
  containerStyle?: StyleProp<ViewStyle>;
  helperText?: string;
  error?: boolean;
}

const PICKED: string[] = [CUSTOM_FIELDS_TYPE.DROPDOWN, CUSTOM_FIELDS_TYPE.DATE];

/** A form field that is described by data. `fieldType` selects a text field or a picker. */
export function AdaptiveFormField({
  fieldName,
  fieldType,
  fieldValue,
  onPressSheet,
  marginTop,
  bottomMargin,
  containerStyle,
  helperText,
  error,
  ...textField
}: AdaptiveFormFieldProps) {
  const shared = {
    label: fieldName ?? undefined,
    value: fieldValue,
    topMargin: marginTop || 24,
    bottomMargin: bottomMargin || 24,
    helperText,
    error,
  };

  const kind = typeof fieldType === 'object' ? fieldType?.key : fieldType;
  if (kind && PICKED.includes(kind)) {
    return (
      <PickerField
        {...shared}
        onPress={onPressSheet}
        touchContainer={containerStyle}
        rightIcon={<ChevronDown width={16} height={16} stroke={Color.GREY_PURPLE} />}
      />
    );
  }
  return <TextField {...shared} {...textField} mainContainerStyle={containerStyle} />;
}
