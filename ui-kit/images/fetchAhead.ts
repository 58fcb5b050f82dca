import { Image } from 'expo-image';

/** So that the pictures stand at once when the guest comes to them. */
export function fetchAhead(addresses: string[]) {
  void Image.prefetch(addresses);
}
