import { type ViewStyle } from 'react-native';
import { Color, DP } from '#/core/constants';

/** The card that overlaps the header of the tab. */
export const banner: ViewStyle = {
  padding: DP._16,
  borderRadius: DP._8,
  backgroundColor: Color.WHITE,
  boxShadow: `0 1px 6px ${Color.GREY_97_SHADOW}`,
};
