import { logError } from '@tarvilo/base';
import { settings } from '../settings';
import type * as Sentry from './sentry';

/** The library is large, so load it only if this build has an address for error reports. */
const sentry: Promise<typeof Sentry> | undefined = settings.sentryDsn
  ? import('./sentry')
  : undefined;

const withSentry = (work: (reporter: typeof Sentry) => void) =>
  sentry?.then(work).catch((error) => logError('The error reporter did not start', error));

export function startErrorReporter() {
  withSentry((reporter) => reporter.startErrorReporter());
}

export function captureException(error: unknown) {
  withSentry((reporter) => reporter.captureException(error));
}

export const routingInstrumentation = {
  registerNavigationContainer(container: unknown) {
    withSentry((reporter) =>
      reporter.routingInstrumentation.registerNavigationContainer(container),
    );
  },
};
