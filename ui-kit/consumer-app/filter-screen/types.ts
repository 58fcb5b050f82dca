import { type TouchableOpacityProps } from 'react-native';

/** Props that let screen readers and the keyboard use a row with a switch or a checkbox. */
export interface RowAccess {
  row: (role: 'switch' | 'checkbox', isChecked: boolean) => TouchableOpacityProps;
  control: TouchableOpacityProps;
}
