import { logError } from '@tarvilo/base';
import { crashReporter } from './crashReporter';
import { captureException } from './errorReporter';

/** For errors that should never happen: the guest can go on, and the developers get a report. */
export function reportError(message: string, error: unknown) {
  logError(message, error);
  captureException(error);
  if (error instanceof Error) crashReporter.recordError(error);
}
