import {
  legacy_createStore as createStore,
  type Slice,
  type UnknownAction,
} from '@reduxjs/toolkit';
import { useEffect, useState, useSyncExternalStore } from 'react';
import { runSaga, stdChannel, type Saga } from 'redux-saga';

/**
 * A store for one mounted screen or sheet. The saga runs as long as the screen is mounted; its
 * `select` and `put` reach this store only, never the app's.
 */
export function useLocalReducer<State>(slice: Slice<State>, saga?: Saga) {
  const [store] = useState(() => createLocalStore(slice, saga));
  const localState = useSyncExternalStore(store.subscribe, store.getState);
  useEffect(() => store.start(), [store]);
  return { localState, localDispatch: store.dispatch };
}

function createLocalStore<State>(slice: Slice<State>, saga?: Saga) {
  const { dispatch: reduce, getState, subscribe } = createStore(slice.reducer);
  const channel = stdChannel<UnknownAction>();
  /** What was dispatched while the screen was mounting. The saga starts a moment later. */
  const early: UnknownAction[] = [];
  let isRunning = false;

  // One turn later, so that a worker reads the state after all actions of the same touch.
  const deliver = (action: UnknownAction) => setTimeout(() => channel.put(action));

  function dispatch(action: UnknownAction) {
    reduce(action);
    if (isRunning) deliver(action);
    else if (saga) early.push(action);
  }

  function start() {
    if (!saga) {
      console.info('Local reducer initialized without saga');
      return;
    }
    const task = runSaga({ channel, dispatch, getState }, saga);
    isRunning = true;
    early.splice(0).forEach(deliver);
    return () => {
      isRunning = false;
      task.cancel();
    };
  }

  return { dispatch, getState, subscribe, start };
}
