import { NETWORK_LAYER } from '../strings/BaseStrings';

/**
 * Each browser has its own message for a lost connection, and so has each kind of `fetch` on
 * phones. Callers get the same message for all of them, and the name `AbortError` if the request
 * was cancelled.
 */
export function nameFailure(cause: unknown, signal?: AbortSignal | null) {
  const failure = new Error(NETWORK_LAYER.NETWORK_REQUEST_FAILED, { cause });
  const isCancelled = signal?.aborted || (Object(cause) as Partial<Error>).name === 'AbortError';
  return isCancelled ? Object.assign(failure, { name: 'AbortError' }) : failure;
}
