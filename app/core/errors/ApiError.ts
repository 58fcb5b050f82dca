import { ApiResponseError, ServerError, ServerErrorType } from '@tarvilo/base';
import { ErrorImageType } from '#/state/app/slice';
import { ERROR_MESSAGE } from '#/lib/texts/errorMessages';

/** The app has dealt with the answer already: the guest was signed out or sent back. */
class CommonApiError extends Error {}

class ForbiddenError extends Error {
  override name = 'ForbiddenError';
}

/** A `ServerError` is an `ApiResponseError` too, so callers ask for it first. */
export const ApiError = {
  ServerError,
  ApiResponseError,
  ServerErrorType,
  CommonApiError,
  ForbiddenError,
};

export function getServerErrorTitle(kind?: unknown) {
  return kind === ServerErrorType.NO_INTERNET
    ? ERROR_MESSAGE.NO_INTERNET
    : ERROR_MESSAGE.SOMETHING_WENT_WRONG;
}

export function getServerErrorMessage(kind?: unknown) {
  return kind === ServerErrorType.NO_INTERNET
    ? ERROR_MESSAGE.INTERNET_CONNECTIVITY_MESSAGE
    : ERROR_MESSAGE.TRY_AGAIN;
}

/** What a guest may read of an error: the server's own words, never those of a script. */
export const messageFor = (error: unknown, otherwise: string) =>
  (error instanceof ApiResponseError && error.message) || otherwise;

/** What takes the place of a screen that cannot make anything of its answer. */
export const toUnreadableInfo = (onScreen: string) => ({
  errorTitle: ERROR_MESSAGE.API_FAILURE,
  errorMessage: ERROR_MESSAGE.DATA_ERROR_MESSAGE,
  onScreen,
});

/** What takes the place of a screen whose call has failed. None for errors that are no answer. */
export function toErrorInfo(error: unknown, onScreen: string) {
  if (error instanceof ServerError) {
    const kind = error.data?.type;
    return {
      errorTitle: getServerErrorTitle(kind),
      errorMessage: error.message || getServerErrorMessage(kind),
      ...(kind === ServerErrorType.NO_INTERNET && { errorImageType: ErrorImageType.NO_INTERNET }),
      onScreen,
    };
  }
  if (error instanceof ApiResponseError) {
    const info = toUnreadableInfo(onScreen);
    return { ...info, errorMessage: error.message || info.errorMessage };
  }
  return undefined;
}
