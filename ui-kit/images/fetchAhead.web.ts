import { addressOf } from './addressOf';
import { type FImageProps } from './types';

/** The app's own pictures, too, come from its server, and could not be fetched without a connection. */
export function fetchAhead(pictures: FImageProps['source'][]) {
  for (const picture of pictures) new Image().src = addressOf(picture) ?? '';
}
