import { logError } from '@tarvilo/base';
import { type ComponentType, type ReactNode, useEffect, useState } from 'react';
import { MissingPart } from './MissingPart';

type Load<Props> = () => Promise<{ default: ComponentType<Props> }>;

/** What most guests open from the first screen, and what they open after that. */
export type Ahead = 'soon' | 'later';

const fetchedAhead: Record<Ahead, (() => Promise<unknown>)[]> = { soon: [], later: [] };

/** In milliseconds. */
const PAUSE = 2000;
const PATIENCE = 10_000;

/**
 * A component that is fetched when it is first drawn, or ahead of that. For what is heavy and used by
 * many screens: the bundler loads all that screens share at the start, unless it lies behind an import
 * of its own. `placeholder` stands in for it until then, and `Missing` if it does not come.
 */
export function lazyPart<Props extends object>(
  load: Load<Props>,
  ahead?: Ahead,
  Missing: ComponentType = MissingPart,
) {
  let loaded: ComponentType<Props> | undefined;
  let loading: Promise<void> | undefined;

  const fetchPart = async () => {
    loaded ??= (await load()).default;
  };
  if (ahead) fetchedAhead[ahead].push(fetchPart);

  // Not by `lazy`: React holds back what takes the place of a placeholder for a third of a second.
  function Part(props: Props & { placeholder?: ReactNode }) {
    const [Drawn, setDrawn] = useState(() => loaded);
    const [isLate, setIsLate] = useState(false);
    useEffect(() => {
      if (Drawn) return undefined;
      let isOpen = true;
      loading ??= keepTrying(fetchPart);
      loading.then(() => isOpen && setDrawn(() => loaded));
      const timer = setTimeout(() => setIsLate(true), PATIENCE);
      return () => {
        isOpen = false;
        clearTimeout(timer);
      };
    }, [Drawn]);

    if (Drawn) return <Drawn {...props} />;
    return isLate ? <Missing /> : props.placeholder;
  }
  return Object.assign(Part, { fetch: fetchPart });
}

export async function fetchAhead() {
  for (const parts of Object.values(fetchedAhead)) {
    await Promise.allSettled(parts.map((fetchPart) => fetchPart()));
  }
}

/** A browser that has lost its connection cannot fetch anything, and gets it later. */
async function keepTrying(fetchPart: () => Promise<void>): Promise<void> {
  try {
    await fetchPart();
  } catch (error) {
    logError('A part of the app could not be fetched', error);
    await new Promise((resolve) => setTimeout(resolve, PAUSE));
    await keepTrying(fetchPart);
  }
}
