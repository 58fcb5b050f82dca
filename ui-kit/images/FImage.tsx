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
      // A picture without a label is decoration: the empty label makes screen readers skip it.
      accessibilityLabel=""
      {...rest}
      style={[{ width, height }, style]}
      source={withOurHeaders(source)}
      contentFit={resizeMode}
      placeholder={defaultSource}
      placeholderContentFit="cover"
      // A list can reuse this row for another hotel. The key then removes the previous picture at
      // once.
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
