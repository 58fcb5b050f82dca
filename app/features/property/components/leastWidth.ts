import { PixelRatio } from 'react-native';
import { DP } from '#/core/constants';

/**
 * Minimum width for the longest word of an amenity. Phones cannot measure it before the layout and
 * would break the word, so count each letter as half as wide as it is high.
 */
export const leastWidth = (name: string): number | 'auto' =>
  Math.max(...name.split(' ').map(({ length }) => length)) *
    (DP._11 / 2) *
    PixelRatio.getFontScale() +
  2 * DP._4;
