/*
 * Reads single fields of the app slice from the root state, without deriving anything.
 */
import { type RootState } from '../store/rootState';

export const selectCleverTapId = (state: RootState) => state.appReducer.cleverTapId;
export const selectHasSeenWalkthrough = (state: RootState) => state.appReducer.hasSeenWalkthrough;
export const selectPageErrors = (state: RootState) => state.appReducer.pageErrors;
