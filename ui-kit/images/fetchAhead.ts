import { Image } from 'expo-image';
import { type FImageProps } from './types';

/**
 * Preloads pictures, so that guests see them at once. Skips the app's own pictures, because they
 * are already on the phone.
 */
export function fetchAhead(pictures: FImageProps['source'][]) {
  const addresses = pictures.flatMap(
    (picture) => (typeof picture === 'object' && picture?.uri) || [],
  );
  void Image.prefetch(addresses);
}
