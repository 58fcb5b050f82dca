import { isOwn } from './cross-origin';
import { demandHeader } from './fields';
import { type Reply } from './reply';
import { type Handler } from './router';

/** Each attempt has a name. What comes again under the same one is answered as before, not done again. */
export function answerOnce(handle: Handler): Handler {
  const replies = new Map<string, Reply>();
  return async (request) => {
    // Browsers send no such name to other origins.
    if (isOwn(request.headers)) demandHeader(request, 'idempotency-key');
    const key = request.headers['idempotency-key'];
    if (typeof key !== 'string') return handle(request);
    const reply = replies.get(key) ?? (await handle(request));
    replies.set(key, reply);
    return reply;
  };
}
