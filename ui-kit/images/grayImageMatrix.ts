// Red, green, blue and alpha of the outcome; each takes so much of the four before, and a constant.
type ColorMatrix = [...Row, ...Row, ...Row, ...Row];
type Row = [red: number, green: number, blue: number, alpha: number, constant: number];

const luminance: Row = [0.2126, 0.7152, 0.0722, 0, 0];

/** Shades of grey at 60 % opacity, or the picture as it is. */
export function grayImageMatrix(greyedOut = false): ColorMatrix {
  return greyedOut
    ? [...luminance, ...luminance, ...luminance, 0, 0, 0, 0.6, 0]
    : [1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 1, 0];
}
