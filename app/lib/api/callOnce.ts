import { ServerError } from '@tarvilo/base';
import { idempotencyOptions } from './idempotencyOptions';

type Options = ReturnType<typeof idempotencyOptions>;

/** The options of requests whose answer was lost. The server may have executed these requests. */
const unanswered = new Map<string, Options>();

/**
 * Sends a request that the server must not execute twice. If the answer is lost and the guest tries
 * again, this function sends the same key. Then the server only repeats its answer. `request`
 * identifies the request.
 */
export async function callOnce<Answer>(
  request: unknown[],
  send: (options: Options) => Promise<Answer>,
): Promise<Answer> {
  const name = JSON.stringify(request);
  const options = unanswered.get(name) ?? idempotencyOptions();
  unanswered.set(name, options);
  let isLost = false;
  try {
    return await send(options);
  } catch (error) {
    // An error with a type but no status means that no usable answer has arrived.
    isLost = error instanceof ServerError && !error.status && !!error.data?.type;
    throw error;
  } finally {
    if (!isLost) unanswered.delete(name);
  }
}

/**
 * Call this when a guest signs in or out. Otherwise a request could return the answer for the
 * previous guest.
 */
export const forgetUnanswered = () => unanswered.clear();
