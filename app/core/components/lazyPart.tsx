import { logError } from '@tarvilo/base';
import { type ComponentType, type ReactNode, useEffect, useState } from 'react';
import { MissingPart } from './MissingPart';

type Load<Props> = () => Promise<{ default: ComponentType<Props> }>;

/**
 * When the code of a component is loaded in advance. `soon` is for components that most guests open
 * from the first screen. `later` is for components that they open after that.
 */
export type Ahead = 'soon' | 'later';

const fetchedAhead: Record<Ahead, (() => Promise<unknown>)[]> = { soon: [], later: [] };

const RETRY_AFTER_MS = 2000;
const MISSING_AFTER_MS = 10_000;

/**
 * Returns a component whose code is loaded when it first renders, or earlier with `ahead`. Use it
 * for heavy code that several screens share. Otherwise the first lazy screen would load that code,
 * even if the screen does not need it. While the code loads, the component shows `placeholder`, and
 * after some seconds `Missing`.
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

  // This does not use `React.lazy`, because React shows a visible placeholder for about 300 ms,
  // even if the code arrives earlier.
  function Part(props: Props & { placeholder?: ReactNode }) {
    const [Content, setContent] = useState(() => loaded);
    const [isLate, setIsLate] = useState(false);
    useEffect(() => {
      if (Content) return undefined;
      let isOpen = true;
      loading ??= keepTrying(fetchPart);
      loading.then(() => isOpen && setContent(() => loaded));
      const timer = setTimeout(() => setIsLate(true), MISSING_AFTER_MS);
      return () => {
        isOpen = false;
        clearTimeout(timer);
      };
    }, [Content]);

    if (Content) return <Content {...props} />;
    return isLate ? <Missing /> : props.placeholder;
  }
  return Object.assign(Part, { fetch: fetchPart });
}

export async function fetchAhead() {
  for (const parts of Object.values(fetchedAhead)) {
    await Promise.allSettled(parts.map((fetchPart) => fetchPart()));
  }
}

/** Repeats the request until it succeeds, because the browser may be offline. */
async function keepTrying(fetchPart: () => Promise<void>): Promise<void> {
  try {
    await fetchPart();
  } catch (error) {
    logError('A part of the app could not be fetched', error);
    await new Promise((resolve) => setTimeout(resolve, RETRY_AFTER_MS));
    await keepTrying(fetchPart);
  }
}
