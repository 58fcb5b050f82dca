import { lazyScreen } from './lazyScreen';

// What a feature exports until it is built: its place in the store, the sagas and the navigator
// is taken already, and whoever opens its page is told.

export const unbuiltReducer = (state: object = {}) => state;

export function* unbuiltSaga() {}

export const UnbuiltScreen = lazyScreen(() => import('./ComingLater'));
