import { cardStyleObj, shadowObj } from '../utils/layout';

/** The box of every corporate card. */
export const cardFrame = { ...cardStyleObj, ...shadowObj } as const;
