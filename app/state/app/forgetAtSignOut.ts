import { type Reducer } from '@reduxjs/toolkit';
import { forgetGuest } from './slice';

/** For slices with data of one guest: resets the slice when the guest signs out. */
export const forgetAtSignOut =
  <State>(reducer: Reducer<State>): Reducer<State> =>
  (state, action) =>
    reducer(forgetGuest.match(action) ? undefined : state, action);
