import { cardStyleObj, shadowObj } from '../utils/layout';

/** Style of the box around every corporate card. */
export const cardFrame = { ...cardStyleObj, ...shadowObj } as const;
