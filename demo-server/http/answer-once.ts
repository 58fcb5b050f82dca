import { isOwn } from './cross-origin';
import { demandHeader } from './fields';
import { type Reply } from './reply';
import { type Handler } from './router';

/**
 * Runs each request once: if it comes again with the same `Idempotency-Key`, it gets the same
 * answer.
 */
export function answerOnce(handle: Handler): Handler {
  const replies = new Map<string, Reply>();
  return async (request) => {
    // The app does not send this header from pages of another origin.
    if (isOwn(request.headers)) demandHeader(request, 'idempotency-key');
    const key = request.headers['idempotency-key'];
    if (typeof key !== 'string') return handle(request);
    const reply = replies.get(key) ?? (await handle(request));
    replies.set(key, reply);
    return reply;
  };
}
