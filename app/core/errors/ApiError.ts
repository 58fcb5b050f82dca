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
 * Returns the message if it comes from the server, or else `otherwise`. The message of a JavaScript
 * error is not meant for guests.
 */
export const messageFor = (error: unknown, otherwise: string) =>
  (error instanceof ApiResponseError && error.message) || otherwise;

/** The server answers with this status if the hotel has no free room for the dates. */
const ROOM_GONE = 416;

export const isRoomGone = (error: unknown) =>
  error instanceof ApiResponseError && error.status === ROOM_GONE;

/**
 * The server answers with these statuses if it cannot read the dates, or if they cannot be booked.
 */
const datesRefused = [400, ROOM_GONE];

/** True if "Try again" would not help, because the guest must choose other dates. */
export const areDatesRefused = (error?: PageError) => datesRefused.includes(error?.status ?? 0);

/** Returns the error to show instead of a page whose request has failed. */
export function toPageError(error: unknown): PageError {
  // If the session has ended, the guest has already read the reason in a toast. So a general text
  // is enough here.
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
