import AsyncStorage from '@react-native-async-storage/async-storage';
import { type Reducer } from '@reduxjs/toolkit';
import { persistReducer } from 'redux-persist';

/** Keeps the named fields of a slice across launches, as "persist:" followed by the key. */
export function persistSlice<State>(key: string, fields: (keyof State)[], reducer: Reducer<State>) {
  return persistReducer({ key, storage: AsyncStorage, whitelist: fields.map(String) }, reducer);
}
