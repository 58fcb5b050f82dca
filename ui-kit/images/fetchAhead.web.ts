import { addressOf } from './addressOf';
import { type FImageProps } from './types';

/** Preloads pictures. In browsers the app's own also need it, in case the connection is lost. */
export function fetchAhead(pictures: FImageProps['source'][]) {
  for (const picture of pictures) new Image().src = addressOf(picture) ?? '';
}
