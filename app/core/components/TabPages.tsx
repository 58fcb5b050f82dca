import { type ReactNode } from 'react';
import { lazyPart } from './lazyPart';

export interface TabPagesProps<Key extends string = string> {
  tabs: { key: Key; title: string }[];
  /** The key of the tab to start with. If no tab has this key, the first one is shown. */
  startingKey?: Key;
  /** Renders a page. First called when the guest opens its tab. */
  renderPage: (key: Key) => ReactNode;
  /** Shown in place of a page that has not rendered yet. */
  placeholder?: ReactNode;
  onChange?: (key: Key) => void;
  /**
   * If true, each tab is as wide as its title, and the bar scrolls. Otherwise all tabs share the
   * width of the bar.
   */
  scrolls?: boolean;
  /** White titles on a blue bar, to match a blue header. */
  isDark?: boolean;
  /** Whether pages slide when the tab changes. True by default. */
  isAnimated?: boolean;
}

const TabPagesView = lazyPart(() => import('./TabPagesView'), 'later');

/** Pages side by side. The guest swipes from page to page, or presses the tab of a page. */
export function TabPages<Key extends string>(props: TabPagesProps<Key>) {
  if (props.tabs.length === 0) return null;
  // This cast is safe, because the view passes only keys of `tabs` to the callbacks.
  return <TabPagesView {...(props as unknown as TabPagesProps)} />;
}
