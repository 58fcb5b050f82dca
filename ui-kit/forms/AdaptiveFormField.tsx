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

interface AdaptiveFormFieldProps extends PassedToTextField {
  /** Stays empty for the kinds that open a sheet. */
  ref?: Ref<TextFieldHandle>;
  fieldName?: string;
  fieldType?: { key: string };
  fieldValue?: string;
  onPressSheet?: PressHandler;
  marginTop?: number;
  bottomMargin?: number;
  containerStyle?: StyleProp<ViewStyle>;
  helperText?: string;
  error?: boolean;
}

const PICKED: (string | undefined)[] = [CUSTOM_FIELDS_TYPE.DROPDOWN, CUSTOM_FIELDS_TYPE.DATE];

/** A field of a form that is described by data: picked from a sheet or typed, by its kind. */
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
    label: fieldName,
    value: fieldValue,
    topMargin: marginTop || 24,
    bottomMargin: bottomMargin || 24,
    helperText,
    error,
  };

  if (PICKED.includes(fieldType?.key)) {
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
