import { Toast } from '@tarvilo/base';
import { ERROR_MESSAGE } from '#/lib/texts/errorMessages';
import { ApiError, messageFor } from './ApiError';

/**
 * Shows a toast for a failed request, with the server's message if there is one. After an ended
 * session it shows nothing, because a new toast would replace the one about that.
 */
export function tellFailure(error: unknown, otherwise = ERROR_MESSAGE.TRY_AGAIN_LATER) {
  if (!(error instanceof ApiError.CommonApiError)) Toast.show(messageFor(error, otherwise), true);
}
