// Each row computes one new value: red, green, blue or alpha. A row has one factor for each of the
// four old values, and a constant to add.
type ColorMatrix = [...Row, ...Row, ...Row, ...Row];
type Row = [red: number, green: number, blue: number, alpha: number, constant: number];

const luminance: Row = [0.2126, 0.7152, 0.0722, 0, 0];

/**
 * Returns a matrix that makes a picture grey with 60 % opacity. If `greyedOut` is false, the matrix
 * changes nothing.
 */
export function grayImageMatrix(greyedOut = false): ColorMatrix {
  return greyedOut
    ? [...luminance, ...luminance, ...luminance, 0, 0, 0, 0.6, 0]
    : [1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 1, 0];
}
