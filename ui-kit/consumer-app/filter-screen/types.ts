import { type TouchableOpacityProps } from 'react-native';

/** What makes a row with a switch or a box known to screen readers and the keyboard. */
export interface RowAccess {
  row: (role: 'switch' | 'checkbox', isChecked: boolean) => TouchableOpacityProps;
  control: TouchableOpacityProps;
}
