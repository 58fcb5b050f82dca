import { lazy, Suspense } from 'react';
import { type DOprops } from './types';

// The bundler evaluates this condition, so builds for guests do not contain the tools.
const Overlay =
  __DEV__ || process.env.EXPO_PUBLIC_DEBUG_BUILD === '1'
    ? lazy(async () => {
        const { DeveloperOverlay } = await import('./DeveloperOverlay');
        return { default: DeveloperOverlay };
      })
    : undefined;

/** The developer tools, loaded when they first render. Renders nothing in builds for guests. */
export function DeveloperOptions({ developerData }: { developerData?: DOprops }) {
  if (!Overlay) return null;
  return (
    <Suspense>
      <Overlay developerData={developerData} />
    </Suspense>
  );
}
