import { type ViewStyle } from 'react-native';
import { Color, DP } from '#/core/constants';

/** Style of the white boxes on this tab. */
export const box: ViewStyle = {
  marginHorizontal: DP._10,
  paddingVertical: DP._16,
  paddingHorizontal: DP._16,
  borderRadius: DP._4,
  borderWidth: 1,
  borderColor: Color.GREY_E8,
  backgroundColor: Color.WHITE,
};
