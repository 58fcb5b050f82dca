import { useRef } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';

interface Pages {
  /** Width of each page. */
  size: number;
  /** Space between two pages. */
  gap?: number;
  /** Space before the first page. */
  inset?: number;
}

/** Returns the index of the first page that is at least half in view. */
const pageAt = (offset: number, { size, gap = 0, inset = 0 }: Pages) =>
  Math.max(0, Math.ceil((offset - inset - size / 2) / (size + gap)));

/**
 * Returns an `onScroll` handler that calls `onPage` when the page changes. `onMomentumScrollEnd` is
 * no alternative, because browsers never call it.
 */
export function useScrolledPage(pages: Pages, onPage: (page: number) => void, first = 0) {
  const page = useRef(first);
  return ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const next = pageAt(nativeEvent.contentOffset.x, pages);
    if (next === page.current) return;
    page.current = next;
    onPage(next);
  };
}
