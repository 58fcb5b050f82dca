import { ApiResponseError, ServerError, ServerErrorType } from '@tarvilo/base';
import { ERROR_MESSAGE } from '#/lib/texts/errorMessages';
import { type PageError } from '#/state/app/slice';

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

/** The status of a stay that the hotel can't take in. */
const ROOM_GONE = 416;

export const isRoomGone = (error: unknown) =>
  error instanceof ApiResponseError && error.status === ROOM_GONE;

/** The server's answers to days that it cannot read, and to those that can't be had. */
const datesRefused = [400, ROOM_GONE];

/** Asking again for the same days would help nobody. */
export const areDatesRefused = (error?: PageError) => datesRefused.includes(error?.status ?? 0);

/** What takes the place of a page whose request has failed. */
export function toPageError(error: unknown): PageError {
  // Who comes back to a page after an ended session was told already why it is empty.
  if (error instanceof ServerError || error instanceof CommonApiError) {
    const { data, status } = error as Partial<ServerError>;
    return {
      errorTitle: getServerErrorTitle(data?.type),
      errorMessage: error.message || getServerErrorMessage(data?.type),
      isOffline: data?.type === ServerErrorType.NO_INTERNET,
      status,
    };
  }
  return {
    errorTitle: ERROR_MESSAGE.API_FAILURE,
    errorMessage: messageFor(error, ERROR_MESSAGE.DATA_ERROR_MESSAGE),
    status: error instanceof ApiResponseError ? error.status : undefined,
  };
}
