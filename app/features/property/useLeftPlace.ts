import { useRoute } from '@react-navigation/native';
import { type RefObject, useRef } from 'react';
import { type NativeScrollEvent, type ScrollView } from 'react-native';

/** How far down each page was, by the key of its route. */
const places = new Map<string, number>();

/**
 * Takes a page that another hotel has covered to where the guest left it. What lies there comes bit by
 * bit, so the page goes on with each bit, until the guest moves it.
 */
export function useLeftPlace(page: RefObject<ScrollView | null>) {
  const { key } = useRoute();
  const isReturning = useRef(places.has(key));
  return {
    isReturning,
    goOn() {
      if (isReturning.current) page.current?.scrollTo({ y: places.get(key), animated: false });
    },
    follow({ contentOffset, contentSize, layoutMeasurement }: NativeScrollEvent) {
      // Browsers tell the end of a move late, when the page may have been covered.
      if (layoutMeasurement.height === 0) return;
      const end = contentSize.height - layoutMeasurement.height;
      const isOwnMove = Math.abs(contentOffset.y - Math.min(places.get(key) ?? 0, end)) < 2;
      if (isReturning.current && isOwnMove) return;
      isReturning.current = false;
      places.set(key, contentOffset.y);
    },
  };
}
