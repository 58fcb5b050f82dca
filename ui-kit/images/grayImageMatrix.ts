// The rows compute the new red, green, blue and alpha. Each row has a factor for each of the old
// four values, and a constant to add.
type ColorMatrix = [...Row, ...Row, ...Row, ...Row];
type Row = [red: number, green: number, blue: number, alpha: number, constant: number];

const luminance: Row = [0.2126, 0.7152, 0.0722, 0, 0];

/** Returns a matrix that greys a picture out at 60 % opacity, or one that changes nothing. */
export function grayImageMatrix(greyedOut = false): ColorMatrix {
  return greyedOut
    ? [...luminance, ...luminance, ...luminance, 0, 0, 0, 0.6, 0]
    : [1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 1, 0];
}
