import { Dimensions } from 'react-native';

/** Sizes in layout units, and the width of the window as it was at the start. */
export const DP = {
  _1: 1,
  match_width: Dimensions.get('window').width,
} as const;
