/*
 * Builds a Redux store that runs sagas instead of thunks, and starts its persistence.
 */
import { configureStore, type Reducer } from '@reduxjs/toolkit';
import { FLUSH, PAUSE, PERSIST, persistStore, PURGE, REGISTER, REHYDRATE } from 'redux-persist';
import createSagaMiddleware, { type Saga } from 'redux-saga';

export function createAppStore<State>(rootReducer: Reducer<State>, rootSaga: Saga) {
  const sagaMiddleware = createSagaMiddleware();
  const store = configureStore({
    reducer: rootReducer,
    middleware: (defaults) =>
      defaults({
        thunk: false,
        serializableCheck: {
          ignoredActions: [FLUSH, PAUSE, PERSIST, PURGE, REGISTER, REHYDRATE],
        },
      }).concat(sagaMiddleware),
  });
  // The saga must start after `configureStore` has mounted its middleware, and before
  // `persistStore`, so that it can see the rehydration actions.
  sagaMiddleware.run(rootSaga);
  return { store, persistor: persistStore(store) };
}
