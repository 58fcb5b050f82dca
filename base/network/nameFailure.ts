import { NETWORK_LAYER } from '../strings/BaseStrings';

/**
 * Browsers word a lost connection each in their own way, and so does each kind of `fetch` that a
 * phone can have. Callers get one text for it, and one name for a call that was taken back.
 */
export function nameFailure(cause: unknown, signal?: AbortSignal | null) {
  const failure = new Error(NETWORK_LAYER.NETWORK_REQUEST_FAILED, { cause });
  const isTakenBack = signal?.aborted || (Object(cause) as Partial<Error>).name === 'AbortError';
  return isTakenBack ? Object.assign(failure, { name: 'AbortError' }) : failure;
}
