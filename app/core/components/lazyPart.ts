import { logError } from '@tarvilo/base';
import { type ComponentType, lazy } from 'react';

type Load<Props> = () => Promise<{ default: ComponentType<Props> }>;

const PAUSE = 2000;

/**
 * A component that is fetched when it is first drawn. For what is heavy and used by many screens:
 * the bundler loads all that screens share at the start, unless it lies behind an import of its own.
 */
export const lazyPart = <Props>(load: Load<Props>) => lazy(() => keepTrying(load));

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
