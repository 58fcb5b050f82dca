import { configureStore, type Reducer } from '@reduxjs/toolkit';
import { logError } from '@tarvilo/base';
import { FLUSH, PERSIST } from 'redux-persist';
import createSagaMiddleware, { type Saga } from 'redux-saga';
import { call, spawn } from 'typed-redux-saga';

export function createAppStore<State>(rootReducer: Reducer<State>, ...watchers: Saga[]) {
  const sagaMiddleware = createSagaMiddleware();
  const store = configureStore({
    reducer: rootReducer,
    middleware: (defaults) =>
      defaults({
        serializableCheck: { ignoredActions: ['srp/updateFilters', FLUSH, PERSIST] },
      }).concat(sagaMiddleware),
  });
  sagaMiddleware.run(function* rootSaga() {
    for (const watcher of watchers) yield* spawn(keepWatching, watcher);
  });
  return store;
}

/**
 * A failure ends neither the other watchers nor, for good, its own. Only one that fails over and
 * over is given up: it may fail as soon as it starts, and nothing else would ever run.
 */
function* keepWatching(watcher: Saga) {
  for (let failures = 0; failures < 100; failures += 1) {
    try {
      yield* call(watcher);
      return;
    } catch (error) {
      logError(`${watcher.name} failed and starts again`, error);
    }
  }
}
