import { logError } from '@tarvilo/base';
import { type ComponentType, lazy, useState } from 'react';

type Load<Props> = () => Promise<{ default: ComponentType<Props> }>;

/** What most guests open from the first screen, and what they open after that. */
export type Ahead = 'soon' | 'later';

const fetchedAhead: Record<Ahead, (() => Promise<unknown>)[]> = { soon: [], later: [] };

const PAUSE = 2000;

/**
 * A component that is fetched when it is first drawn, or ahead of that. For what is heavy and used by
 * many screens: the bundler loads all that screens share at the start, unless it lies behind an import
 * of its own.
 */
export function lazyPart<Props extends object>(load: Load<Props>, ahead?: Ahead) {
  let loaded: ComponentType<Props> | undefined;
  const fetchPart = async () => {
    const part = await load();
    loaded = part.default;
    return part;
  };
  const Lazy = lazy(() => keepTrying(fetchPart)) as ComponentType<Props>;
  if (ahead) fetchedAhead[ahead].push(fetchPart);

  function Part(props: Props) {
    // `lazy` lets its place wait even for what is there already, and React then holds back the next
    // drawings for a third of a second.
    const [Drawn] = useState(() => loaded ?? Lazy);
    return <Drawn {...props} />;
  }
  /** For whoever knows that it is needed next. It is asked for again when it is drawn. */
  const fetch = () => fetchPart().catch(() => undefined);
  return Object.assign(Part, { fetch });
}

export async function fetchAhead() {
  for (const parts of Object.values(fetchedAhead)) {
    await Promise.allSettled(parts.map((fetchPart) => fetchPart()));
  }
}

/** A browser that has lost its connection cannot fetch anything, and gets it later. */
async function keepTrying<Props>(load: Load<Props>): ReturnType<Load<Props>> {
  try {
    return await load();
  } catch (error) {
    logError('A part of the app could not be fetched', error);
    await new Promise((resolve) => setTimeout(resolve, PAUSE));
    return keepTrying(load);
  }
}
