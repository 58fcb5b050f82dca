import { memo, useDeferredValue, useLayoutEffect, useRef } from 'react';
import {
  type ImageStyle,
  type NativeScrollEvent,
  type StyleProp,
  StyleSheet,
  View,
} from 'react-native';
import { DP } from '../theme/dp';
import { entriesOf } from '../utils/records';
import { tID } from '../utils/testId';
import { fetchAhead } from './fetchAhead';
import { PictureStrip } from './PictureStrip';
import { RenderHotelImage } from './RenderHotelImage';
import { type PictureStripHandle, type RenderHotelImageProps } from './types';

export interface HotelImageGalleryProps extends Omit<
  RenderHotelImageProps,
  'item' | 'style' | 'label'
> {
  /** Name of the hotel, for screen readers. */
  hotelName?: string;
  hotelImages?: string[] | null;
  /** Id of the hotel. Lists reuse their cards, so one gallery shows several hotels in turn. */
  id?: unknown;
  imageWidth: number;
  imageStyle?: StyleProp<ImageStyle>;
  estimatedListSize?: { width: number; height: number };
  /**
   * True if `onPreloadComplete` has already been called for this hotel. The caller must store this
   * value.
   */
  ispreloadComplete?: boolean;
  onPreloadComplete?: () => void;
  runOnGalleryScroll?: () => void;
}

/**
 * The only picture of a hotel without pictures. This URL never loads, so the guest sees the
 * placeholder.
 */
const noPictures = ['error_image.png'];

/** Preloading starts when the guest sees the picture before this index. */
const firstMark = 3;

/** The pictures on a hotel card. The guest swipes through them. */
export function HotelImageGallery(props: HotelImageGalleryProps) {
  // While the guest scrolls, a list reuses its cards for other hotels. The card then shows the new
  // texts at once and the new pictures a little later.
  const drawn = useDeferredValue(props);
  return (
    <View style={drawn.id === props.id ? null : styles.outdated}>
      <Gallery content={drawn} />
    </View>
  );
}

const Gallery = memo(function Gallery({ content }: { content: HotelImageGalleryProps }) {
  const {
    hotelName,
    hotelImages: given,
    id,
    imageWidth,
    imageStyle,
    estimatedListSize,
    ispreloadComplete,
    onPreloadComplete,
    runOnGalleryScroll,
    ...picture
  } = content;
  const strip = useRef<PictureStripHandle>(null);
  const offset = useRef(0);
  const mark = useRef(firstMark);
  const hotelImages = entriesOf(given);
  const pictures = hotelImages.length > 0 ? hotelImages : noPictures;

  useLayoutEffect(() => {
    if (offset.current !== 0) strip.current?.restart();
    mark.current = firstMark;
  }, [id]);

  function preloadAhead(lastVisible: number) {
    const from = mark.current;
    if (from !== lastVisible + 1 || from >= hotelImages.length || ispreloadComplete) return;
    fetchAhead(hotelImages.slice(from + 1, from + 5).map((uri) => ({ uri })));
    mark.current = from + 6;
    if (mark.current >= hotelImages.length) onPreloadComplete?.();
  }

  function onFlingEnd(event: NativeScrollEvent) {
    preloadAhead(lastVisiblePicture(event, pictures.length));
    offset.current = event.contentOffset.x;
    runOnGalleryScroll?.();
  }

  return (
    <PictureStrip
      ref={strip}
      testID={tID('container-hotelImageGallery')}
      label={hotelName ? `Pictures of ${hotelName}` : 'Pictures of the hotel'}
      pictures={pictures}
      pictureStyle={imageStyle}
      interval={imageWidth + DP._1}
      size={estimatedListSize}
      drawPicture={(item, index) => (
        <RenderHotelImage
          {...picture}
          item={item}
          style={imageStyle}
          label={`${hotelName ? `${hotelName}, picture` : 'Picture'} ${index + 1} of ${pictures.length}`}
        />
      )}
      onFlingEnd={onFlingEnd}
    />
  );
});

/** A picture counts as visible if at least a tenth of it is in view. */
function lastVisiblePicture(event: NativeScrollEvent, count: number): number {
  const { contentOffset, contentSize, layoutMeasurement } = event;
  const picturesToTheEdge =
    (contentOffset.x + layoutMeasurement.width) / (contentSize.width / count);
  return Math.min(Math.ceil(picturesToTheEdge - 0.1), count) - 1;
}

const styles = StyleSheet.create({
  // These are still the pictures of the previous hotel. Hide them and block presses, because a
  // press would open that hotel.
  outdated: { opacity: 0, pointerEvents: 'none' },
});
