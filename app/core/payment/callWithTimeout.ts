import { ServerError } from '@tarvilo/base';
import { call, delay, race } from 'typed-redux-saga';

/**
 * Throws a `ServerError` if no answer comes within `longest` ms, because a guest who pays must not
 * wait endlessly.
 */
export function* callWithTimeout<Reply>(send: () => Promise<Reply>, longest = 30_000) {
  const { reply } = yield* race({ reply: call(send), isLate: delay(longest) });
  if (reply === undefined) throw new ServerError();
  return reply as Reply;
}
