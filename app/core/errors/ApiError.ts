import { ApiResponseError, ServerError, ServerErrorType } from '@tarvilo/base';
import { ERROR_MESSAGE } from '#/lib/texts/errorMessages';
import { type PageError } from '#/state/app/slice';

/**
 * Thrown when the app has already reacted: the guest was signed out or sent to another page. Show
 * no further message.
 */
class CommonApiError extends Error {}

class ForbiddenError extends Error {
  override name = 'ForbiddenError';
}

/** `ServerError` extends `ApiResponseError`, so check for `ServerError` first. */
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

/** The phone was offline, so the server never got the request. */
export const wasNeverSent = (error: unknown) =>
  error instanceof ServerError && error.data?.type === ServerErrorType.NO_INTERNET;

/**
 * Returns the server's message, or else `otherwise`. Guests never read the message of a JavaScript
 * error.
 */
export const messageFor = (error: unknown, otherwise: string) =>
  (error instanceof ApiResponseError && error.message) || otherwise;

/** The status of the answer if the hotel has no room for the stay. */
const ROOM_GONE = 416;

export const isRoomGone = (error: unknown) =>
  error instanceof ApiResponseError && error.status === ROOM_GONE;

/** The statuses for dates that the server cannot read, and for dates that cannot be booked. */
const datesRefused = [400, ROOM_GONE];

/** True if "Try again" would not help, because the guest must choose other dates. */
export const areDatesRefused = (error?: PageError) => datesRefused.includes(error?.status ?? 0);

/** Returns the error to show instead of a page whose request has failed. */
export function toPageError(error: unknown): PageError {
  // After an ended session the guest has already read the reason, so a general text is enough.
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
