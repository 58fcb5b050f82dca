import { Toast } from '@tarvilo/base';
import { ERROR_MESSAGE } from '#/lib/texts/errorMessages';
import { ApiError, messageFor } from './ApiError';

/**
 * Shows a toast for a failed request, with the server's message if there is one. If the session has
 * ended, another toast already tells the guest. This function then shows nothing, because a new
 * toast would replace that toast.
 */
export function tellFailure(error: unknown, otherwise = ERROR_MESSAGE.TRY_AGAIN_LATER) {
  if (!(error instanceof ApiError.CommonApiError)) Toast.show(messageFor(error, otherwise), true);
}
