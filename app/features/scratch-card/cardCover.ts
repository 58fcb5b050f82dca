import { type ScratchCardRecord } from './types';

/** The picture for the cover of an opened card. */
export const findCover = async ({ image }: ScratchCardRecord): Promise<string | undefined> => image;
