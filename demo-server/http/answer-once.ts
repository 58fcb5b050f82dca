import { type Reply } from './reply';
import { type Handler } from './router';

/** What comes again under the same key is answered as before, and done no second time. */
export function answerOnce(handle: Handler): Handler {
  const replies = new Map<string, Reply>();
  return async (request) => {
    const key = request.headers['idempotency-key'];
    if (typeof key !== 'string') return handle(request);
    const reply = replies.get(key) ?? (await handle(request));
    replies.set(key, reply);
    return reply;
  };
}
