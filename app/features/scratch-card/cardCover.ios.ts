import { Utils } from '#/core/constants';
import { type ScratchCardRecord } from './types';

/** Downloads the picture before the card opens, so that nobody scratches an empty cover. */
export async function findCover({ image }: ScratchCardRecord) {
  const copy = await Utils.downloadImage(image);
  return copy && !copy.isStatic ? String(copy.uriImage) : undefined;
}
