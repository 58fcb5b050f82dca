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
 * Restarts a watcher that has failed. After 100 failures this function gives up. Otherwise a
 * watcher that always fails immediately would block the whole app.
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
