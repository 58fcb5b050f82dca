import AsyncStorage from '@react-native-async-storage/async-storage';
import { type Reducer } from '@reduxjs/toolkit';
import { type PersistedState, persistReducer } from 'redux-persist';
import { fit, optional, type Shape } from '#/lib/api/fit';

/**
 * Keeps the named fields of a slice across launches, as "persist:" followed by the key. What an older
 * app or a broken one has left there and does not fit its shape is dropped.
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
  // What the library notes down in the state is nobody else's business.
  return persistReducer(config, reducer) as Reducer<State>;
}
