import { ColorMatrix } from 'react-native-color-matrix-image-filters';
import { grayImageMatrix } from './grayImageMatrix';
import { type GreyFilterProps } from './types';

/** Greys out its picture, for something that cannot be chosen. */
export function GreyFilter({ greyedOut, children }: GreyFilterProps) {
  return greyedOut ? (
    <ColorMatrix matrix={grayImageMatrix(true)}>{children}</ColorMatrix>
  ) : (
    children
  );
}
