import { createAppStore } from '../core/store/createAppStore';
import { plugInStore } from '../core/store/storeRef';
import { rootReducer } from './reducers';
import { watchers } from './sagas';

export const { store, persistor } = createAppStore(rootReducer, ...watchers);
plugInStore(store);
