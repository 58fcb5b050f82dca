import { type ViewStyle } from 'react-native';
import { DP } from '#/core/constants';

/** The balance overlaps the lower edge of the band, also while the balance loads. */
export const cardPlace: ViewStyle = {
  position: 'absolute',
  top: DP._100,
  left: DP._16,
  right: DP._16,
  height: DP._115,
  borderRadius: DP._8,
};
