/*
 * Draws the pictures in a horizontal list that snaps to one picture at a time, and tells the
 * parent when a swipe has come to rest. The parent can send the list back to the start through
 * `ref`.
 */
import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { useImperativeHandle, useRef } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
import { type PictureStripProps } from './types';

/** Pictures side by side. One swipe brings the next one to the middle. */
export function PictureStrip({
  ref,
  pictures,
  interval,
  size,
  drawPicture,
  onFlingEnd,
  testID,
}: PictureStripProps) {
  const list = useRef<FlashListRef<string>>(null);
  // True from the start of the momentum to its end. It keeps `endFling` from reporting an end that
  // had no beginning, or the same end twice.
  const flinging = useRef(false);

  useImperativeHandle(ref, () => ({
    // Without animation, so that the next hotel's pictures do not slide past.
    restart: () => list.current?.scrollToOffset({ offset: 0, animated: false }),
  }));

  function endFling({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    if (!flinging.current) return;
    flinging.current = false;
    onFlingEnd(nativeEvent);
  }

  return (
    <FlashList
      ref={list}
      testID={testID}
      data={pictures}
      renderItem={({ item, index }) => drawPicture(item, index)}
      keyExtractor={(picture, index) => `${picture} ${index}`}
      style={{ minHeight: size?.height }}
      // Start at the first picture when the card is reused for another hotel.
      maintainVisibleContentPosition={{ disabled: true }}
      horizontal
      pagingEnabled
      snapToInterval={interval}
      snapToAlignment="center"
      decelerationRate="fast"
      disableIntervalMomentum
      disableScrollViewPanResponder
      bounces={false}
      showsHorizontalScrollIndicator={false}
      onMomentumScrollBegin={() => (flinging.current = true)}
      onMomentumScrollEnd={endFling}
    />
  );
}
