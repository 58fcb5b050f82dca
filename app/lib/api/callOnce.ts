import { ServerError } from '@tarvilo/base';
import { idempotencyOptions } from './idempotencyOptions';

type Options = ReturnType<typeof idempotencyOptions>;

/** Options of requests that got no answer. The server may have done what they ask for. */
const unanswered = new Map<string, Options>();

/**
 * Sends a request that the server must not execute twice. If the answer is lost and the guest tries
 * again, the same key makes the server only repeat its answer. `request` identifies the request.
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
    // Errors with a type and no status mean that there was no usable answer.
    isLost = error instanceof ServerError && !error.status && !!error.data?.type;
    throw error;
  } finally {
    if (!isLost) unanswered.delete(name);
  }
}

/** Call this when a guest signs in or out, or a request could return the last guest's answer. */
export const forgetUnanswered = () => unanswered.clear();
