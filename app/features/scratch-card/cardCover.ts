import { type ScratchCardRecord } from './types';

/** Returns the picture for the cover of an open card. */
export const findCover = async ({ image }: ScratchCardRecord): Promise<string | undefined> => image;
