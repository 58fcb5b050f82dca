import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View, type ImageStyle, type StyleProp, type ViewStyle } from 'react-native';
import { FTouchableOpacity } from '../button/FTouchableOpacity';
import { type PressHandler } from '../button/types';
import { addressOf } from './addressOf';
import { FImage } from './FImage';
import { askForSize, getKnownSize } from './naturalSize';
import { type FImageProps, type Size } from './types';

interface Bounds extends Partial<Size> {
  maxWidth?: number;
  maxHeight?: number;
}

interface ScalableImageProps extends Bounds {
  source: FImageProps['source'];
  onPress?: PressHandler;
  /** Called with each new size of the picture. */
  onSize?: (size: Size) => void;
  /** True to render the picture as the background of a view of the same size. */
  background?: boolean;
  style?: StyleProp<ImageStyle>;
}

/**
 * A picture in its own proportions. Its size is 0 until the proportions are known. Then the picture
 * grows and moves the content below. If guests can press something below, use a picture with a
 * fixed size.
 */
export function ScalableImage({
  source,
  onPress,
  onSize,
  background,
  style,
  ...bounds
}: ScalableImageProps) {
  const natural = useNaturalSize(source);
  const { width, height } = natural ? adjustSize(natural, bounds) : { width: 0, height: 0 };

  const tellSize = useEffectEvent(() => onSize?.({ width, height }));
  useEffect(() => {
    if (width && height) tellSize();
  }, [width, height]);

  const place = [style, { width, height }];
  const picture = background ? (
    <View style={place as StyleProp<ViewStyle>}>
      <FImage source={source} style={StyleSheet.absoluteFill} />
    </View>
  ) : (
    <FImage source={source} style={place} />
  );
  if (!onPress) return picture;
  return (
    <FTouchableOpacity accessibilityRole="button" activeOpacity={0.2} onPress={onPress}>
      {picture}
    </FTouchableOpacity>
  );
}

function useNaturalSize(source: FImageProps['source']): Size | undefined {
  const [answer, setAnswer] = useState<{ address: string; size: Size }>();
  const known = getKnownSize(source);
  const address = known ? undefined : addressOf(source);

  useEffect(() => {
    if (!address) return;
    let isWanted = true;
    askForSize(address).then(
      (size) => isWanted && setAnswer({ address, size }),
      (error: unknown) => console.error(error),
    );
    return () => {
      isWanted = false;
    };
  }, [address]);

  return known ?? (answer && answer.address === address ? answer.size : undefined);
}

/**
 * Fits a picture into the given bounds. `maxHeight` is applied last, so the picture is never
 * higher.
 */
export function adjustSize(natural: Size, { width, height, maxWidth, maxHeight }: Bounds): Size {
  const fitting = [width && width / natural.width, height && height / natural.height].filter(
    (factor) => !!factor,
  );
  let factor = fitting.length > 0 ? Math.min(...(fitting as number[])) : 1;
  if (maxWidth && natural.width * factor > maxWidth) factor = maxWidth / natural.width;
  if (maxHeight && natural.height * factor > maxHeight) factor = maxHeight / natural.height;
  return { width: natural.width * factor, height: natural.height * factor };
}
