import { AppState } from 'react-native';
import { persistStore } from 'redux-persist';
import { createAppStore } from '#/state/store/createAppStore';
import { rootReducer } from './reducers';
import { watchers } from './sagas';

export const store = createAppStore(rootReducer, ...watchers);
export const persistor = persistStore(store);

// What has just changed is stored a moment later, and a page or an app that is left may be gone by then.
AppState.addEventListener('change', () => void persistor.flush());
