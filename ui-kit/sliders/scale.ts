export const THUMB_SIZE = 24;

/** How close two thumbs can come. */
export const GAP = 8;

/** The values that a slider offers, laid out over the travel of its thumbs. */
export interface Scale {
  minLimit: number;
  maxLimit: number;
  /** The step between two values. */
  granularity: number;
  /** Layout units from the left end to the right; 0 until the track is laid out. */
  travel: number;
}

export const positionOf = (value: number, { minLimit, maxLimit, travel }: Scale) =>
  ((value - minLimit) / (maxLimit - minLimit || 1)) * travel;

const unitsPerStep = (scale: Scale) => positionOf(scale.minLimit + scale.granularity, scale) || 1;

/** How far a key or a screen reader moves a thumb: single steps of a fine scale would be too many. */
export const strideOf = (scale: Scale) =>
  unitsPerStep(scale) * Math.max(1, Math.round(scale.travel / unitsPerStep(scale) / 20));

/** The value of the nearest step. At the right end it can lie beside `maxLimit`. */
export const valueAt = (position: number, scale: Scale) =>
  scale.minLimit + Math.round(position / unitsPerStep(scale)) * scale.granularity;
