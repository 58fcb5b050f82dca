import { PixelRatio } from 'react-native';
import { DP } from '#/core/constants';

/**
 * Room for the longest word of an amenity's name. Phones can't measure it before they lay out the
 * row, and would break the word, so a letter counts as half as wide as it is high.
 */
export const leastWidth = (name: string): number | 'auto' =>
  Math.max(...name.split(' ').map(({ length }) => length)) *
    (DP._11 / 2) *
    PixelRatio.getFontScale() +
  2 * DP._4;
