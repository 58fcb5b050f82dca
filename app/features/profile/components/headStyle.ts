import { type ImageStyle, type ViewStyle } from 'react-native';
import { DP } from '#/core/constants';

export const head: ViewStyle = { height: DP._170, paddingHorizontal: DP._16 };

export const headPicture = {
  position: 'absolute',
  right: 0,
  bottom: 0,
  width: DP._112,
  height: DP._130,
} satisfies ImageStyle;
