import { isOwn } from './cross-origin';
import { demandHeader } from './fields';
import { type Reply } from './reply';
import { type Handler } from './router';

/**
 * Runs each request only once. If a request comes again with the same `Idempotency-Key`, the caller
 * gets the first answer again.
 */
export function answerOnce(handle: Handler): Handler {
  const replies = new Map<string, Reply>();
  return async (request) => {
    // Phones and pages of this server must send this header. Pages of another origin need not,
    // because the app does not send it there.
    if (isOwn(request.headers)) demandHeader(request, 'idempotency-key');
    const key = request.headers['idempotency-key'];
    if (typeof key !== 'string') return handle(request);
    const reply = replies.get(key) ?? (await handle(request));
    replies.set(key, reply);
    return reply;
  };
}
