import { type ViewStyle } from 'react-native';
import { Color } from '../../theme/color';
import { shadowObj } from '../../utils';

export const cardBox: ViewStyle = {
  ...shadowObj,
  marginBottom: 14,
  borderRadius: 4,
  backgroundColor: Color.WHITE,
};
