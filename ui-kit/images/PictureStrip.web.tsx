/*
 * Draws a horizontal strip that snaps by CSS and fills only the places near the middle picture.
 * Each scroll event updates `middle`, which decides what is drawn, and restarts a timer. If the
 * timer runs out on another picture than the last time, the parent hears of the swipe. Arrow keys
 * move the strip, too.
 */
import { useEffect, useImperativeHandle, useRef, useState, type KeyboardEvent } from 'react';
import {
  ScrollView,
  StyleSheet,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ViewStyle,
} from 'react-native';
import { glide, stillness } from '../swipes/glide';
import { Color } from '../theme/color';
import { afterFling } from './afterFling';
import { type PictureStripProps } from './types';

const arrows: Partial<Record<string, number>> = { ArrowLeft: -1, ArrowRight: 1 };

/**
 * Returns how many pictures are rendered on each side of the middle one. All other pictures are
 * empty views. Before the first swipe 1 is enough. While the guest scrolls past the hotel quickly,
 * 0 is enough.
 */
function getReach(middle: number, fliesPast: boolean): number {
  if (middle > 0) return 2;
  return fliesPast ? 0 : 1;
}

export function PictureStrip({
  ref,
  label,
  pictures,
  pictureStyle,
  drawPicture,
  onFlingEnd,
  testID,
}: PictureStripProps) {
  const scroller = useRef<ScrollView & HTMLElement>(null);
  const [middle, setMiddle] = useState(0);
  // Holds the first picture's address instead of a flag, so a card reused for another hotel counts
  // as not yet seen without a reset.
  const [seen, setSeen] = useState<string>();
  const settled = useRef(0);
  const stop = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [first] = pictures;
  const reach = getReach(middle, seen !== first);

  // The cleanup drops a waiting task when the first picture changes or the strip is removed.
  useEffect(() => afterFling(() => setSeen(first)), [first]);

  useEffect(() => () => clearTimeout(stop.current), []);

  useImperativeHandle(ref, () => ({
    restart() {
      // The jump itself causes a scroll event. With 0 stored here, it does not count as a swipe.
      settled.current = 0;
      setMiddle(0);
      scroller.current?.scrollTo({ x: 0, animated: false });
    },
  }));

  function turnByKey(event: KeyboardEvent<HTMLElement>) {
    const direction = arrows[event.key];
    if (!direction) return;
    event.preventDefault();
    const strip = event.currentTarget;
    glide(strip, strip.scrollLeft + 2 * direction, direction);
  }

  function onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const pitch = nativeEvent.contentSize.width / pictures.length;
    // An offset of 550 with a pitch of 300 gives 1.83, so index 2.
    const nearest = Math.round(nativeEvent.contentOffset.x / pitch);
    setMiddle(nearest);
    clearTimeout(stop.current);
    stop.current = setTimeout(() => {
      // A swipe that returns to the same picture is not reported.
      if (settled.current === nearest) return;
      settled.current = nearest;
      onFlingEnd(nativeEvent);
    }, stillness);
  }

  return (
    <ScrollView
      ref={scroller}
      testID={testID}
      horizontal
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={onScroll}
      {...{ onKeyDown: turnByKey }}
      style={styles.strip}
      tabIndex={pictures.length > 1 ? 0 : -1}
      role="group"
      aria-label={label}
    >
      {pictures.map((picture, index) => (
        <View key={index} style={[pictureStyle as ViewStyle, styles.place]}>
          {Math.abs(index - middle) <= reach && drawPicture(picture, index)}
        </View>
      ))}
    </ScrollView>
  );
}

/**
 * `always` stops a hard swipe at the next picture, and `contain` keeps a swipe past the end from
 * moving the page.
 */
const styles = StyleSheet.create({
  strip: { scrollSnapType: 'x mandatory', overscrollBehaviorX: 'contain' } as ViewStyle,
  place: {
    backgroundColor: Color.LINK_WATER,
    scrollSnapAlign: 'center',
    scrollSnapStop: 'always',
  } as ViewStyle,
});
