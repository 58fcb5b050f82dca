import AsyncStorage from '@react-native-async-storage/async-storage';
import { type Reducer } from '@reduxjs/toolkit';
import { type PersistedState, persistReducer } from 'redux-persist';
import { fit, optional, type Shape } from '#/lib/api/fit';

/**
 * Stores these fields of a slice across launches, under "persist:" and `key`. Stored values that do
 * not fit their shape are dropped: they come from an older version, or are damaged.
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
  // Hide the field that the library adds to the state.
  return persistReducer(config, reducer) as Reducer<State>;
}
