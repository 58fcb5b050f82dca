import { type Action } from '@reduxjs/toolkit';
import { logError } from '@tarvilo/base';
import { buffers, channel } from 'redux-saga';
import { call, put, take } from 'typed-redux-saga';
import { updatePdpError } from '#/state/property/slice';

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

/** The page tells errors itself. One without an answer of the server counts as the server's own. */
export function* showError(error: unknown, failedAction: Action) {
  const { status = 500, message = '' } = error as { status?: number; message?: string };
  logError('The page of a hotel failed', error);
  yield* put(updatePdpError({ status, message, failedAction }));
}
