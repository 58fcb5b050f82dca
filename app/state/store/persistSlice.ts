import AsyncStorage from '@react-native-async-storage/async-storage';
import { type Reducer } from '@reduxjs/toolkit';
import { type PersistedState, persistReducer } from 'redux-persist';
import { fit, optional, type Shape } from '#/lib/api/fit';

/**
 * Saves these fields of a slice, so that they are still there after the app restarts. The storage
 * key is "persist:" and `key`. Ignores saved values that do not fit their shape, because they are
 * damaged or come from an older version.
 */
export function persistSlice<State>(
  key: string,
  fields: { [Field in keyof State]?: Shape },
  reducer: Reducer<State>,
) {
  const shape = optional(fields as Record<string, Shape>);
  const config = {
    key,
    storage: AsyncStorage,
    whitelist: Object.keys(fields),
    async migrate(stored: PersistedState) {
      const known = Object.entries(fit(shape, stored)).filter(([, value]) => value !== undefined);
      return Object.fromEntries(known) as unknown as PersistedState;
    },
  };
  // The cast hides the field that the library adds to the state.
  return persistReducer(config, reducer) as Reducer<State>;
}
