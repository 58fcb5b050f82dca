import { type Action } from '@reduxjs/toolkit';
import { logError } from '@tarvilo/base';
import { buffers, channel } from 'redux-saga';
import { call, put, take } from 'typed-redux-saga';
import { updatePdpError } from '#/state/property/slice';

type Worker<Started extends Action> = (action: Started) => Generator;

/**
 * Makes the wrapped workers run one after another. Each price request builds on the previous
 * answer, because quick changes would otherwise undo each other. The page shows the errors of the
 * workers.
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

/** Shows an error on the hotel's page. An error without a status from the server counts as 500. */
export function* showError(error: unknown, failedAction: Action) {
  const { status = 500, message = '' } = error as { status?: number; message?: string };
  logError('The page of a hotel failed', error);
  yield* put(updatePdpError({ status, message, failedAction }));
}
