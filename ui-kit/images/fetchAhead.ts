import { Image } from 'expo-image';
import { type FImageProps } from './types';

/** So that pictures stand at once when the guest comes to them. Those of the app are here already. */
export function fetchAhead(pictures: FImageProps['source'][]) {
  const addresses = pictures.flatMap(
    (picture) => (typeof picture === 'object' && picture?.uri) || [],
  );
  void Image.prefetch(addresses);
}
