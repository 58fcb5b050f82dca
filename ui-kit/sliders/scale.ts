export const THUMB_SIZE = 24;

/** Smallest distance between two thumbs. */
const GAP = 8;

/** The values that a slider offers, and the distance that its thumbs can move. */
export interface Scale {
  minLimit: number;
  maxLimit: number;
  /** Difference between two neighbouring values. */
  granularity: number;
  /** Distance that a thumb can move, in layout units. 0 until the track has a size. */
  travel: number;
}

export const positionOf = (value: number, { minLimit, maxLimit, travel }: Scale) =>
  ((value - minLimit) / (maxLimit - minLimit || 1)) * travel;

const unitsPerStep = (scale: Scale) => positionOf(scale.minLimit + scale.granularity, scale) || 1;

/**
 * Returns how far a key or a screen reader moves a thumb. The distance can be several steps,
 * because a single step may be too small.
 */
export const strideOf = (scale: Scale) =>
  unitsPerStep(scale) * Math.max(1, Math.round(scale.travel / unitsPerStep(scale) / 20));

/**
 * Returns the value of the step that is nearest to `position`. The last step may go beyond
 * `maxLimit`.
 */
export const valueAt = (position: number, scale: Scale) =>
  scale.minLimit + Math.round(position / unitsPerStep(scale)) * scale.granularity;

/** Returns the rightmost position that the lower thumb can have. */
export const highestLower = (upper: number) => {
  'worklet';
  return Math.max(0, upper - GAP);
};

/**
 * Returns the leftmost position that the upper thumb can have. A single thumb can move left to
 * `firstStep`.
 */
export const lowestUpper = (lower: number, travel: number, firstStep?: number) => {
  'worklet';
  return Math.min(travel, firstStep ?? lower + GAP);
};

/**
 * Returns the position of the first step above `minValue`. Returns undefined if there are two
 * thumbs.
 */
export const firstStepOf = (isAlone: boolean | undefined, minValue: number, scale: Scale) =>
  isAlone ? positionOf(minValue + scale.granularity, scale) : undefined;
