import { type RootState } from '../store/rootState';

export const selectSearchCardData = (state: RootState) => state.searchReducer.searchCardData;
export const selectLastSearchedData = (state: RootState) => state.searchReducer.lastSearchedData;
