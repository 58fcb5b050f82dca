import { type ComponentProps, Suspense } from 'react';
import { lazyPart } from '#/core/components/lazyPart';
import { type Sections } from './Sections';

const load = () => import('./Sections');
const LazySections = lazyPart(load);

/**
 * The sections of a page that the server composes, in its order, and below them whatever is given.
 * Several screens draw them and none needs them at once, so they are fetched when the first does.
 */
export const ComponentMapping = (props: ComponentProps<typeof Sections>) => (
  <Suspense>
    <LazySections {...props} />
  </Suspense>
);

/** For a screen that is still waiting for its page. */
export function fetchSections() {
  load().catch(() => {
    // They are asked for again when they are drawn.
  });
}
