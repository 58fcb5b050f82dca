import { addressOf } from './addressOf';
import { type FImageProps } from './types';

/**
 * Preloads pictures. The app's own pictures are preloaded, too, because browsers cannot load them
 * later without a connection.
 */
export function fetchAhead(pictures: FImageProps['source'][]) {
  for (const picture of pictures) new Image().src = addressOf(picture) ?? '';
}
