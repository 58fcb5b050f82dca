import { type RootState } from '../store/rootState';

export const selectSearchCardData = (state: RootState) => state.searchReducer.searchCardData;
export const selectCurrentSearchData = (state: RootState) => state.searchReducer.currentSearchData;
export const selectLastSearchedData = (state: RootState) => state.searchReducer.lastSearchedData;
