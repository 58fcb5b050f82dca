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
import { isDialogOpen } from './components/openDialogs';
import { showRetryToast } from './components/retryToast';
import { ApiError, toPageError } from './errors/ApiError';
import { isClosed, isOnShow } from './navigation/ownRoute';

// Helpers for the sagas of several features. Import effects from `typed-redux-saga`: with `yield*`
// their results have types.

/**
 * When the guest signs out, cancels the watcher and everything that it has started. Then starts the
 * watcher again for the next guest.
 */
export function endAtSignOut(watcher: Saga): Saga {
  function* watchForOneGuest() {
    while (true) {
      const work = yield* fork(watcher);
      yield* take(forgetGuest);
      yield* cancel(work);
    }
  }
  // A failed watcher is logged by its name, so keep the name.
  return Object.defineProperty(watchForOneGuest, 'name', { value: watcher.name });
}

/**
 * For work that must finish, such as a payment. The work continues when the guest signs out. But
 * the saga that waits for the result is cancelled, so that the next guest does not see the result.
 * If the worker is already running, a second call returns undefined.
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
 * Runs the worker for the newest trigger, and cancels the worker of the trigger before. A reset
 * action also cancels the worker, so that a late answer does not refill state that was cleared. A
 * failure is logged, and the next trigger starts the worker again.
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
 * For requests that must not be sent twice. Ignores further triggers while the worker runs. A reset
 * action cancels the worker.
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

/** In milliseconds. Only a payment may cover the app for longer. */
const LONGEST_COVER = 10_000;

/**
 * Shows the full-screen loader until the answer comes, for at most 10 seconds. After that, the
 * function throws an error. If `late` is given, it shows this text instead, and waits for the
 * answer without the loader.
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
 * Tells the guest that loading has failed, and offers "Try again". If the page already shows
 * content (`hasContent`), the message is a toast, otherwise it replaces the page. If the page is
 * closed, the function shows nothing. If another page or a dialog is on top, it shows no toast, and
 * `ListEnd` shows the failure later. Callers show no message themselves.
 */
export function* showFailure(
  error: unknown,
  route: string,
  failedAction: Action,
  hasContent = false,
  toast?: string,
) {
  logError(`${failedAction.type} failed`, error);
  if (isClosed(route)) return;
  if (!hasContent) {
    yield* put(showPageError({ route, error: { ...toPageError(error), failedAction } }));
    return;
  }
  yield* put(noteFailedLoad({ route, failedAction }));
  // Show no toast over a dialog, because the toast would cover the dialog's content.
  const isInView = isOnShow(route) && !isDialogOpen();
  if (isInView && !(error instanceof ApiError.CommonApiError)) {
    showRetryToast(route, failedAction, toast);
  }
}
