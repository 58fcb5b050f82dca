import { type ImageRequireSource } from 'react-native';
import { type FImageProps } from './types';

/** Returns the URL of a picture. In browser builds the app's own pictures have one, too. */
export function addressOf(source: FImageProps['source']): string | undefined {
  return (source as Exclude<typeof source, ImageRequireSource>)?.uri ?? undefined;
}
