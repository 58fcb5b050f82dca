import { type Action } from '@reduxjs/toolkit';
import { buffers, channel } from 'redux-saga';
import { call, put, take } from 'typed-redux-saga';
import { showError } from './loading';

type Worker<Started extends Action> = (action: Started) => Generator;

/**
 * Lets the workers that it wraps run one after the other. Each price is asked for with what the last
 * one brought, so that none undoes another, whatever the order in which the guest was quick. One that
 * fails lays its error over the page.
 */
export function* takeTurns() {
  const turn = channel<true>(buffers.fixed(1));
  yield* put(turn, true);

  return <Started extends Action>(worker: Worker<Started>): Worker<Started> =>
    function* inTurn(action) {
      yield* take(turn);
      try {
        yield* call(worker, action);
      } catch (error) {
        yield* call(showError, error, action);
      } finally {
        yield* put(turn, true);
      }
    };
}
