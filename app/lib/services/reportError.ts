import { logError } from '@tarvilo/base';
import { crashReporter } from './crashReporter';
import { captureException } from './errorReporter';

/** For what must never happen: the guest goes on, and the developers hear of it. */
export function reportError(message: string, error: unknown) {
  logError(message, error);
  captureException(error);
  if (error instanceof Error) crashReporter.recordError(error);
}
