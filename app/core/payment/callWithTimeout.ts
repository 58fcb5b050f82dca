import { ServerError } from '@tarvilo/base';
import { call, delay, race } from 'typed-redux-saga';

/** Money is at stake: nobody is left waiting for an answer that never comes. It counts as lost. */
export function* callWithTimeout<Reply>(send: () => Promise<Reply>, longest = 30_000) {
  const { reply } = yield* race({ reply: call(send), isLate: delay(longest) });
  if (reply === undefined) throw new ServerError();
  return reply as Reply;
}
