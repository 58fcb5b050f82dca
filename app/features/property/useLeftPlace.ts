import { useRoute } from '@react-navigation/native';
import { type RefObject, useRef } from 'react';
import { type NativeScrollEvent, type ScrollView } from 'react-native';

/** The scroll position of each page, by the key of its route. */
const places = new Map<string, number>();

/**
 * Restores the scroll position when the guest returns from another hotel. The page grows while it
 * loads, so `goOn` scrolls again after each part, until the guest scrolls.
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
      // Browsers report the end of scrolling late. Another page may then cover this page, which has
      // no height and no valid position any more.
      if (layoutMeasurement.height === 0) return;
      const end = contentSize.height - layoutMeasurement.height;
      const isOwnMove = Math.abs(contentOffset.y - Math.min(places.get(key) ?? 0, end)) < 2;
      if (isReturning.current && isOwnMove) return;
      isReturning.current = false;
      places.set(key, contentOffset.y);
    },
  };
}
