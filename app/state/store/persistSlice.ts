import AsyncStorage from '@react-native-async-storage/async-storage';
import { type Reducer } from '@reduxjs/toolkit';
import { persistReducer } from 'redux-persist';

/** Keeps the named fields of a slice across launches, as "persist:" followed by the key. */
export function persistSlice<State>(key: string, fields: (keyof State)[], reducer: Reducer<State>) {
  const config = { key, storage: AsyncStorage, whitelist: fields.map(String) };
  // What the library notes down in the state is nobody else's business.
  return persistReducer(config, reducer) as Reducer<State>;
}
