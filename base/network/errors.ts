import { NETWORK_LAYER } from '../strings/BaseStrings';

export const ServerErrorType = {
  NO_INTERNET: 'NO_INTERNET',
  ABORT_ERROR: 'ABORT_ERROR',
  NETWORK_REQUEST_FAILED: 'NETWORK_REQUEST_FAILED',
  DATA_ERROR: 'DATA_ERROR',
} as const;

/** What the server sent as `data`. The network layer gives its own failures a `type`. */
interface ErrorData {
  type?: unknown;
  title?: string;
  [field: string]: unknown;
}

/**
 * The server has refused the request. This error always has a status, but its subclass
 * `ServerError` may have none.
 */
export class ApiResponseError extends Error {
  override name = 'ApiResponseError';

  constructor(
    message: string,
    readonly data?: ErrorData | null,
    readonly status?: number,
  ) {
    super(message);
  }
}

/** The server or the connection has failed, so the same request may succeed later. */
export class ServerError extends ApiResponseError {
  override name = 'ServerError';

  constructor(
    message: string = NETWORK_LAYER.PLEASE_TRY_AGAIN,
    data?: ErrorData | null,
    status?: number,
  ) {
    super(message, data, status);
  }
}
