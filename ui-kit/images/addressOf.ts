import { type ImageRequireSource } from 'react-native';
import { type FImageProps } from './types';

/** In a browser build the bundler hands out records of the app's own pictures, too. */
export function addressOf(source: FImageProps['source']): string | undefined {
  return (source as Exclude<typeof source, ImageRequireSource>)?.uri ?? undefined;
}
