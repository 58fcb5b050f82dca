import { createAppStore } from '#/state/store/createAppStore';
import { plugInStore } from '#/state/store/storeRef';
import { rootReducer } from './reducers';
import { watchers } from './sagas';

export const { store, persistor } = createAppStore(rootReducer, ...watchers);
plugInStore(store);
