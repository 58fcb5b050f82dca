import { logError } from '@tarvilo/base';
import { type Saga } from 'redux-saga';
import { call, spawn } from 'redux-saga/effects';
import { createAppStore } from '../core/store/createAppStore';
import { plugInStore } from '../core/store/storeRef';
import { rootReducer } from './reducers';
import { watchers } from './sagas';

function* rootSaga() {
  for (const watcher of watchers) yield spawn(keepWatching, watcher);
}

/** A failure ends neither the other watchers nor, for good, its own. */
function* keepWatching(watcher: Saga) {
  while (true) {
    try {
      yield call(watcher);
      return;
    } catch (error) {
      logError(`${watcher.name} failed and starts again`, error);
    }
  }
}

export const { store, persistor } = createAppStore(rootReducer, rootSaga);
plugInStore(store);
