import { Image, type ImageProps, type ImageSource } from 'expo-image';
import { type ImageRequireSource } from 'react-native';
import { getCrashLogger } from '../utils/crashLogger';
import { pictureHeaders } from './pictureHeaders';

type RemotePicture = Omit<ImageSource, 'uri'> & { uri?: string | null };

export interface FImageProps extends Omit<
  ImageProps,
  'source' | 'defaultSource' | 'placeholder' | 'onLoad' | 'onError'
> {
  source?: RemotePicture | ImageRequireSource | null;
  /** Stands in the place of the picture until that has loaded, and for good if it fails. */
  defaultSource?: ImageRequireSource;
  /** Size of the place where `style` gives none. */
  width?: number;
  height?: number;
}

export function FImage({ source, defaultSource, width, height, style, ...rest }: FImageProps) {
  const address = typeof source === 'object' ? source?.uri : undefined;
  return (
    <Image
      // Without a name of its own a picture is decoration, which screen readers pass over.
      accessibilityLabel=""
      {...rest}
      style={[{ width, height }, style]}
      source={withOurHeaders(source)}
      placeholder={defaultSource}
      placeholderContentFit="cover"
      // A row that now shows another hotel must not show the last one's picture meanwhile.
      recyclingKey={address}
      onError={() => reportFailure(address ?? 'a picture of the app')}
    />
  );
}

function withOurHeaders(source: FImageProps['source']): ImageProps['source'] {
  if (!source || typeof source === 'number') return source;
  const { uri, ...rest } = source;
  return uri == null ? rest : { ...rest, uri, headers: pictureHeaders };
}

function reportFailure(picture: string) {
  try {
    getCrashLogger()?.recordError(new Error(`Error loading image - ${picture}`));
  } catch (error) {
    console.log('Error recording crash', error);
  }
}
