import { useRef } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';

interface Pages {
  /** Width of each page. */
  size: number;
  /** Between two pages. */
  gap?: number;
  /** Before the first page. */
  inset?: number;
}

/** The first page that is at least half in view. */
const pageAt = (offset: number, { size, gap = 0, inset = 0 }: Pages) =>
  Math.max(0, Math.ceil((offset - inset - size / 2) / (size + gap)));

/** Hands on which page a list has come to, from its scrolling: browsers tell nothing else of it. */
export function useScrolledPage(pages: Pages, onPage: (page: number) => void, first = 0) {
  const page = useRef(first);
  return ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const next = pageAt(nativeEvent.contentOffset.x, pages);
    if (next === page.current) return;
    page.current = next;
    onPage(next);
  };
}
