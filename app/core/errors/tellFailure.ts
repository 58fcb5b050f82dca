import { Toast } from '@tarvilo/base';
import { ERROR_MESSAGE } from '#/lib/texts/errorMessages';
import { ApiError, messageFor } from './ApiError';

/**
 * Shows a message for a request that has failed, in the server's own words where it has any. After an
 * ended session the guest was told already, and a second message would hide why.
 */
export function tellFailure(error: unknown, otherwise = ERROR_MESSAGE.TRY_AGAIN_LATER) {
  if (!(error instanceof ApiError.CommonApiError)) Toast.show(messageFor(error, otherwise), true);
}
