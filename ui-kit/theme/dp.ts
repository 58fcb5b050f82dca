import { Dimensions } from 'react-native';

/** Sizes in layout units, and the width of the window when the app started. */
export const DP = {
  _1: 1,
  match_width: Dimensions.get('window').width,
} as const;
