import { persistStore } from 'redux-persist';
import { createAppStore } from '#/state/store/createAppStore';
import { plugInStore } from '#/state/store/storeRef';
import { rootReducer } from './reducers';
import { watchers } from './sagas';

export const store = createAppStore(rootReducer, ...watchers);
export const persistor = persistStore(store);
plugInStore(store);
