import NetInfo from '@react-native-community/netinfo';
import { AppInfoLayer } from '../config/AppInfoLayer';
import { logError } from '../logger/logger';
import { NETWORK_LAYER } from '../strings/BaseStrings';
import { describeFailure } from './describeFailure';
import { dropGaps } from './dropGaps';
import { ServerError, ServerErrorType } from './errors';
import { hasConnection } from './hasConnection';
import { limitWait } from './limitWait';
import { nameFailure } from './nameFailure';
import { send } from './send';

type HttpMethod = 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';
type Headers = Record<string, string | undefined>;

/** Receives every response before its status is checked. The result is not awaited. */
type ResponseHandler = (response: Response) => unknown;
/**
 * Receives responses with an error status, and usually throws an error of its own. `sentAt` is the
 * time of the request, from `performance.now()`. The handler needs this time, because the guest may
 * have signed out since the request.
 */
type ApiResponseErrorHandler = (response: Response, status: number, sentAt: number) => unknown;
type ApiHeadersProvider = () => Headers;

interface NetworkRequestOptions extends Omit<RequestInit, 'method' | 'headers' | 'body'> {
  headers?: Headers;
  logErrorToRemote?: boolean;
}

export interface NetworkRequest {
  service: string;
  data?: unknown;
  options?: NetworkRequestOptions;
  /** False if `service` already contains the host. */
  prefixHost?: boolean;
}

const defaultHeaders = {
  'Content-Type': 'application/json',
  Connection: 'keep-alive',
  'Cache-Control': 'no-store',
};

const TIMEOUT_MS = 60_000;

/** An error with one of these messages means that no answer has arrived. */
const lostConnection: string[] = [
  NETWORK_LAYER.NETWORK_REQUEST_FAILED,
  NETWORK_LAYER.NETWORK_REQUEST_TIMED_OUT,
];

// Switch off the reachability check. The app does not need this check, and in browsers it would
// request the page every minute.
NetInfo.configure({ reachabilityShouldRun: () => false });

let connected = false;
let responseHandler: ResponseHandler | undefined;
let errorHandler: ApiResponseErrorHandler | undefined;
let headersProvider: ApiHeadersProvider | undefined;
let stopWatching: (() => void) | undefined = watchConnection();

/** All requests to the chain's server. */
export const NetworkLayer = {
  get: <Reply>({ service, options, prefixHost }: NetworkRequest) =>
    request<Reply>('GET', { service, options, prefixHost }),
  post: <Reply>(call: NetworkRequest) => request<Reply>('POST', call),
  put: <Reply>(call: NetworkRequest) => request<Reply>('PUT', call),
  patch: <Reply>(call: NetworkRequest) => request<Reply>('PATCH', call),
  delete: <Reply>(call: NetworkRequest) => request<Reply>('DELETE', call),

  async parseResponse<Body>(response: Response): Promise<Body> {
    const body = await response.text().catch((error) => {
      throw nameFailure(error);
    });
    try {
      return dropGaps(JSON.parse(body));
    } catch {
      throw new ServerError(NETWORK_LAYER.DATA_ERROR, { type: ServerErrorType.DATA_ERROR });
    }
  },

  getResponseHandler(handler: ResponseHandler) {
    responseHandler = handler;
  },
  getApiResponseErrorHandler(handler: ApiResponseErrorHandler) {
    errorHandler = handler;
  },
  setAPIHeaders(provider: ApiHeadersProvider) {
    headersProvider = provider;
  },
  getAPIHeaders: () => mergeHeaders(defaultHeaders, headersProvider?.()),

  isNetworkConnected: () => connected,

  /** Watches the connection again if the app is mounted again after `unsubscribe`. */
  init() {
    stopWatching ??= watchConnection();
    console.log('Network layer initialized');
  },
  unsubscribe() {
    stopWatching?.();
    stopWatching = undefined;
  },
};

function watchConnection() {
  return NetInfo.addEventListener((state) => {
    connected = hasConnection(state);
  });
}

async function request<Reply>(
  method: HttpMethod,
  { service, data, options = {}, prefixHost = true }: NetworkRequest,
): Promise<Reply> {
  const { headers: ownHeaders, logErrorToRemote, ...settings } = options;
  const wait = limitWait(TIMEOUT_MS, settings.signal);
  const address = prefixHost ? `${AppInfoLayer.getApiHost()}/${service}` : service;
  try {
    const headers = mergeHeaders(NetworkLayer.getAPIHeaders(), ownHeaders);
    const body = encodeBody(data, headers['Content-Type']);
    if (!connected) {
      throw new ServerError(NETWORK_LAYER.NO_INTERNET_SUBHEADING, {
        title: NETWORK_LAYER.NO_INTERNET_HEADING,
        type: ServerErrorType.NO_INTERNET,
      });
    }
    const sentAt = performance.now();
    const response = await send(address, {
      ...settings,
      method,
      headers,
      body,
      signal: wait.signal,
    });
    showToHandler(response);
    if (response.ok) return await NetworkLayer.parseResponse<Reply>(response);
    await errorHandler?.(response, response.status, sentAt);
    return undefined as Reply;
  } catch (caught) {
    const error = wait.isOver() ? new Error(NETWORK_LAYER.NETWORK_REQUEST_TIMED_OUT) : caught;
    if (logErrorToRemote !== false) {
      logError(`API Failure ${describeFailure(address, data)}`, error);
    }
    throw nameTransportFailure(error);
  } finally {
    wait.end();
  }
}

/**
 * If several maps contain the same header, the last map wins. Leaves out headers without a value,
 * because otherwise they would be sent as "undefined".
 */
function mergeHeaders(...maps: (Headers | undefined)[]): Record<string, string> {
  const entries = maps.flatMap((map) => Object.entries(map ?? {}));
  return Object.fromEntries(entries.filter((entry): entry is [string, string] => entry[1] != null));
}

function encodeBody(data: unknown, contentType: string | undefined) {
  // Callers set exactly this type, with the semicolon, when `data` is a form.
  if (contentType === 'multipart/form-data;') return data as FormData;
  return JSON.stringify(data);
}

/**
 * If the handler throws synchronously, the request fails. If the handler returns a promise that
 * rejects, the request continues.
 */
function showToHandler(response: Response) {
  Promise.resolve(responseHandler?.(response)).catch(() => {});
}

function nameTransportFailure(error: unknown): unknown {
  const { name, message } = Object(error) as Partial<Error>;
  if (name === 'AbortError') {
    return new ServerError(NETWORK_LAYER.SOMETHING_WENT_WRONG, {
      type: ServerErrorType.ABORT_ERROR,
    });
  }
  if (message && lostConnection.includes(message)) {
    return new ServerError(NETWORK_LAYER.PLEASE_TRY_AGAIN, {
      type: ServerErrorType.NETWORK_REQUEST_FAILED,
    });
  }
  return error;
}
