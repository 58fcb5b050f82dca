export const THUMB_SIZE = 24;

/** How close two thumbs can come. */
const GAP = 8;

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

/** How far right the lower thumb can go. */
export const highestLower = (upper: number) => {
  'worklet';
  return Math.max(0, upper - GAP);
};

/** How far left the upper thumb can go. Alone it stays a step above the lower value. */
export const lowestUpper = (lower: number, travel: number, firstStep?: number) => {
  'worklet';
  return Math.min(travel, firstStep ?? lower + GAP);
};

/** Where the first step above the lower value lies, for a thumb that is alone. */
export const firstStepOf = (isAlone: boolean | undefined, minValue: number, scale: Scale) =>
  isAlone ? positionOf(minValue + scale.granularity, scale) : undefined;
