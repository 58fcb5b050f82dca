import { type Action, isAnyOf } from '@reduxjs/toolkit';
import { logError, ServerError, Toast } from '@tarvilo/base';
import { type Saga, type Task } from 'redux-saga';
import {
  call,
  cancel,
  delay,
  fork,
  join,
  put,
  race,
  type SagaGenerator,
  spawn,
  take,
} from 'typed-redux-saga';
import {
  forgetGuest,
  hideFullScreenLoader,
  noteFailedLoad,
  showFullScreenLoader,
  showPageError,
} from '#/state/app/slice';
import { showRetryToast } from './components/retryToast';
import { ApiError, toPageError } from './errors/ApiError';
import { navigationInfo } from './navigation/navigationRef';
import { isClosed, isOnShow } from './navigation/ownRoute';

// Effects come from `typed-redux-saga`: with `yield*` their results have types. What the sagas of
// several features do around their requests stands here.

/**
 * A watcher that works for one guest: when they sign out, all that it has under way ends, and it
 * starts anew for the next one.
 */
export function endAtSignOut(watcher: Saga): Saga {
  function* watchForOneGuest() {
    while (true) {
      const work = yield* fork(watcher);
      yield* take(forgetGuest);
      yield* cancel(work);
    }
  }
  // A watcher that fails is logged by its name.
  return Object.defineProperty(watchForOneGuest, 'name', { value: watcher.name });
}

/**
 * For what must not be cut off, such as a payment: it goes on when its guest signs out. Whoever
 * waits for its result does end, so that nothing is done with it for the next guest. Started again
 * while it runs, it gives nothing.
 */
export function runToEnd<Given extends unknown[], Result>(
  worker: (...given: Given) => SagaGenerator<Result>,
) {
  let running: Task | undefined;
  return function* startOnce(...given: Given): SagaGenerator<Result | undefined> {
    if (running?.isRunning()) return undefined;
    const task = yield* spawn(worker, ...given);
    running = task;
    return yield* join(task);
  };
}

interface Trigger<Matched extends Action> {
  match: (action: Action) => action is Matched;
}

/**
 * Runs the worker for the newest trigger. A reset ends it, so that a late answer never fills what
 * has been emptied. A worker that fails is logged, and the next trigger starts another.
 */
export function* latestUntil<Started extends Action>(
  trigger: Trigger<Started>,
  resets: Trigger<Action> | Trigger<Action>[],
  worker: (action: Started) => Generator,
) {
  const isAwaited = isAnyOf(trigger, ...[resets].flat());
  let task: Task | undefined;
  while (true) {
    const action = yield* take(isAwaited);
    if (task) yield* cancel(task);
    task = trigger.match(action) ? yield* fork(guarded, worker, action) : undefined;
  }
}

/**
 * Runs the worker once, for what must not be sent twice: a second press while it runs does nothing.
 * A reset ends it.
 */
export function* firstUntil<Started extends Action>(
  trigger: Trigger<Started>,
  resets: Trigger<Action> | Trigger<Action>[],
  worker: (action: Started) => Generator,
) {
  const isReset = isAnyOf(...[resets].flat());
  while (true) {
    const action = yield* take(trigger.match);
    yield* race({ end: call(guarded, worker, action), reset: take(isReset) });
  }
}

function* guarded<Started extends Action>(worker: (action: Started) => Generator, action: Started) {
  try {
    yield* call(worker, action);
  } catch (error) {
    logError(`${action.type} failed`, error);
  }
}

/** In milliseconds. Nothing but a payment covers the app for longer. */
const LONGEST_COVER = 10_000;

/**
 * Waits for an answer under the full-screen loader. One that takes too long counts as lost; where it
 * can't be taken back, `late` tells so, the guest goes on, and the caller still gets it.
 */
export function* underLoader<Answer>(
  ask: () => Promise<Answer>,
  late?: string,
): SagaGenerator<Answer> {
  const answer = ask();
  yield* put(showFullScreenLoader());
  try {
    const { isLate } = yield* race({ is: call(() => answer), isLate: delay(LONGEST_COVER) });
    if (isLate) {
      if (!late) throw new ServerError();
      Toast.show(late);
    }
  } finally {
    yield* put(hideFullScreenLoader());
  }
  return yield* call(() => answer);
}

/**
 * Tells the guest that what they wait for has failed, with a button that sends the same action again:
 * in a toast where the page stands, and else in the page's place. Whoever has closed the page hears
 * nothing, and no toast follows to another one: lists show at their end what is missing (`ListEnd`).
 * Callers tell nothing themselves.
 */
export function* showFailure(
  error: unknown,
  route: string,
  failedAction: Action,
  stands = false,
  toast?: string,
) {
  logError(`${failedAction.type} failed`, error);
  if (isClosed(route)) return;
  if (!stands) {
    yield* put(showPageError({ route, error: { ...toPageError(error), failedAction } }));
    return;
  }
  yield* put(noteFailedLoad({ route, failedAction }));
  // A dialog would have the message over what the guest is doing there.
  const isInView = isOnShow(route) && navigationInfo.openDialogs === 0;
  if (isInView && !(error instanceof ApiError.CommonApiError)) {
    showRetryToast(route, failedAction, toast);
  }
}
