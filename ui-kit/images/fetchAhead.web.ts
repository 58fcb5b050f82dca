import { addressOf } from './addressOf';
import { type FImageProps } from './types';

/** Preloads pictures, also the app's own: browsers cannot load them without a connection. */
export function fetchAhead(pictures: FImageProps['source'][]) {
  for (const picture of pictures) new Image().src = addressOf(picture) ?? '';
}
