/*
 * Builds the Redux store with a saga middleware, starts the root saga and then begins to restore
 * the persisted state.
 */
import { configureStore, type Reducer } from '@reduxjs/toolkit';
import { PERSIST, persistStore } from 'redux-persist';
import createSagaMiddleware, { type Saga } from 'redux-saga';

export function createAppStore<State>(rootReducer: Reducer<State>, rootSaga: Saga) {
  const sagaMiddleware = createSagaMiddleware();
  const store = configureStore({
    reducer: rootReducer,
    middleware: (defaults) =>
      defaults({
        serializableCheck: { ignoredActions: ['srp/updateFilters', PERSIST] },
      }).concat(sagaMiddleware),
  });
  // redux-saga can run a saga only after the middleware is mounted in a store.
  sagaMiddleware.run(rootSaga);
  return { store, persistor: persistStore(store) };
}
