import { ColorMatrix } from 'react-native-color-matrix-image-filters';
import { grayImageMatrix } from './grayImageMatrix';
import { type GreyFilterProps } from './types';

/** Shows its picture in grey if `greyedOut` is true. Guests then see that they cannot choose it. */
export function GreyFilter({ greyedOut, children }: GreyFilterProps) {
  return greyedOut ? (
    <ColorMatrix matrix={grayImageMatrix(true)}>{children}</ColorMatrix>
  ) : (
    children
  );
}
