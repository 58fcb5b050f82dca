import { Image, type ImageProps } from 'expo-image';
import { pictureHeaders } from './pictureHeaders';
import { reportFailure } from './reportFailure';
import { type FImageProps } from './types';

export function FImage({
  source,
  defaultSource,
  width,
  height,
  style,
  resizeMode,
  ...rest
}: FImageProps) {
  const address = (typeof source === 'object' && source?.uri) || undefined;
  return (
    <Image
      // Without a name of its own a picture is decoration, which screen readers pass over.
      accessibilityLabel=""
      {...rest}
      style={[{ width, height }, style]}
      source={withOurHeaders(source)}
      contentFit={resizeMode}
      placeholder={defaultSource}
      placeholderContentFit="cover"
      // A row that now shows another hotel must not show the last one's picture meanwhile.
      recyclingKey={address}
      onError={() => reportFailure(address)}
    />
  );
}

function withOurHeaders(source: FImageProps['source']): ImageProps['source'] {
  if (!source || typeof source === 'number') return source;
  const { uri, ...rest } = source;
  return uri == null ? rest : { ...rest, uri, headers: pictureHeaders };
}
