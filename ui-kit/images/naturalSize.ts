import { Image } from 'react-native';
import { pictureHeaders } from './pictureHeaders';
import { type FImageProps, type Size } from './types';

/** Returns the size of one of the app's own pictures. For pictures with a URL use `askForSize`. */
export const getKnownSize = (source: FImageProps['source']): Size | undefined =>
  typeof source === 'number' ? Image.resolveAssetSource(source) : undefined;

export const askForSize = (address: string): Promise<Size> =>
  Image.getSizeWithHeaders(address, pictureHeaders ?? {});
