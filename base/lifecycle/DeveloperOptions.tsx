import { lazy, Suspense } from 'react';
import { type DOprops } from './KeelstoneHOC';

// The bundler knows this condition and leaves the tools out of what guests get.
const Tools =
  __DEV__ || process.env.EXPO_PUBLIC_DEBUG_BUILD
    ? lazy(async () => {
        const { DeveloperOptions } = await import('../developer/DeveloperOptions');
        return { default: DeveloperOptions };
      })
    : undefined;

/** The developers' tools, fetched when first drawn. In a build without them this is nothing. */
export function DeveloperOptions({ developerData }: { developerData?: DOprops }) {
  if (!Tools) return null;
  return (
    <Suspense>
      <Tools developerData={developerData} />
    </Suspense>
  );
}
