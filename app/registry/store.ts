import { AppState } from 'react-native';
import { persistStore } from 'redux-persist';
import { createAppStore } from '#/state/store/createAppStore';
import { rootReducer } from './reducers';
import { watchers } from './sagas';

export const store = createAppStore(rootReducer, ...watchers);
export const persistor = persistStore(store);

// The store saves changes with a short delay. When the guest leaves the app, save the changes at
// once, because the phone may close the app in the background.
AppState.addEventListener('change', () => void persistor.flush());
