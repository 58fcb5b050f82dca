import { Image } from 'react-native';
import { pictureHeaders } from './pictureHeaders';
import { type FImageProps, type Size } from './types';

/** Of a picture of the app. That of any other must be asked for. */
export const getKnownSize = (source: FImageProps['source']): Size | undefined =>
  typeof source === 'number' ? Image.resolveAssetSource(source) : undefined;

export const askForSize = (address: string): Promise<Size> =>
  Image.getSizeWithHeaders(address, pictureHeaders ?? {});
