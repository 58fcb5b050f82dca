import { AppState } from 'react-native';
import { persistStore } from 'redux-persist';
import { createAppStore } from '#/state/store/createAppStore';
import { rootReducer } from './reducers';
import { watchers } from './sagas';

export const store = createAppStore(rootReducer, ...watchers);
export const persistor = persistStore(store);

// Changes are stored with a short delay. Store them at once when the guest leaves the app, because
// it may be closed then.
AppState.addEventListener('change', () => void persistor.flush());
