import { type Reducer } from '@reduxjs/toolkit';
import { forgetGuest } from './slice';

/** A slice that holds what belongs to one guest: it starts anew when that guest is forgotten. */
export const forgetAtSignOut =
  <State>(reducer: Reducer<State>): Reducer<State> =>
  (state, action) =>
    reducer(forgetGuest.match(action) ? undefined : state, action);
