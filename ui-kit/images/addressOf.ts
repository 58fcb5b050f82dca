import { type ImageRequireSource } from 'react-native';
import { type FImageProps } from './types';

/** Returns the URL of a picture. The app's own pictures have a URL only in browser builds. */
export function addressOf(source: FImageProps['source']): string | undefined {
  return (source as Exclude<typeof source, ImageRequireSource>)?.uri ?? undefined;
}
