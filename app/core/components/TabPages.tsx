import { type ReactNode, Suspense } from 'react';
import { lazyPart } from './lazyPart';

export interface TabPagesProps {
  tabs: { key: string; title: string }[];
  /** The tab shown at first, if there is one with this key; or else the first. */
  startingKey?: string;
  renderPage: (key: string) => ReactNode;
  /** Tabs as wide as their titles, in a bar that scrolls, instead of tabs that share the width. */
  scrolls?: boolean;
}

const TabPagesView = lazyPart(() => import('./TabPagesView'));

/** Pages side by side, which the guest swipes through or picks by their tabs. */
export function TabPages(props: TabPagesProps) {
  if (props.tabs.length === 0) return null;
  return (
    <Suspense>
      <TabPagesView {...props} />
    </Suspense>
  );
}
