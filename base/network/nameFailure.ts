import { NETWORK_LAYER } from '../strings/BaseStrings';

/**
 * Returns an error with the same message for every lost connection, because browsers and phones
 * have different messages. If the request was cancelled, the error has the name `AbortError`.
 */
export function nameFailure(cause: unknown, signal?: AbortSignal | null) {
  const failure = new Error(NETWORK_LAYER.NETWORK_REQUEST_FAILED, { cause });
  const isCancelled = signal?.aborted || (Object(cause) as Partial<Error>).name === 'AbortError';
  return isCancelled ? Object.assign(failure, { name: 'AbortError' }) : failure;
}
