import { type Action, type Store } from '@reduxjs/toolkit';
import { type RootState } from './rootState';

let running: Store<RootState> | undefined;

function theStore(): Store<RootState> {
  if (!running) throw new Error('The store is used before the app has created it.');
  return running;
}

/** Called once, by the registry, because no other module imports all features. */
export function plugInStore(store: Store<RootState>) {
  running = store;
}

/** The store for code outside components: network hooks, analytics, deep links. */
export const store = {
  getState: () => theStore().getState(),
  dispatch: <Dispatched extends Action>(action: Dispatched) => theStore().dispatch(action),
};
