import { type ReactNode } from 'react';
import { lazyPart } from './lazyPart';

export interface TabPagesProps<Key extends string = string> {
  tabs: { key: Key; title: string }[];
  /** The tab shown at first, if there is one with this key; or else the first. */
  startingKey?: Key;
  /** A page is drawn once the guest comes to it. */
  renderPage: (key: Key) => ReactNode;
  /** Stands for a page until then. */
  placeholder?: ReactNode;
  onChange?: (key: Key) => void;
  /** Tabs as wide as their titles, in a bar that scrolls, instead of tabs that share the width. */
  scrolls?: boolean;
  /** White on the blue of a header. */
  isDark?: boolean;
  /** Slides from tab to tab, unless told not to. */
  isAnimated?: boolean;
}

const TabPagesView = lazyPart(() => import('./TabPagesView'), 'later');

/** Pages side by side, which the guest swipes through or picks by their tabs. */
export function TabPages<Key extends string>(props: TabPagesProps<Key>) {
  if (props.tabs.length === 0) return null;
  // The view only hands back the keys that it was given.
  return <TabPagesView {...(props as unknown as TabPagesProps)} />;
}
