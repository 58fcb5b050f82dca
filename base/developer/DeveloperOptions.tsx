import { lazy, Suspense } from 'react';
import { type DOprops } from './types';

// The bundler knows this condition and leaves the tools out of what guests get.
const Overlay =
  __DEV__ || process.env.EXPO_PUBLIC_DEBUG_BUILD === '1'
    ? lazy(async () => {
        const { DeveloperOverlay } = await import('./DeveloperOverlay');
        return { default: DeveloperOverlay };
      })
    : undefined;

/** The developers' tools, fetched when first drawn. In a build without them this is nothing. */
export function DeveloperOptions({ developerData }: { developerData?: DOprops }) {
  if (!Overlay) return null;
  return (
    <Suspense>
      <Overlay developerData={developerData} />
    </Suspense>
  );
}
