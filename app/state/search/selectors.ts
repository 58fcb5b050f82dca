import { type RootState } from '../store/rootState';
import { type SearchCardRecord } from './types';

export const selectSearchCardData = (state: RootState) => state.searchReducer.searchCardData;
export const selectLastSearchedData = (state: RootState) => state.searchReducer.lastSearchedData;

/** False for a link to a brand, which contains no place, so the app must ask for one. */
export const hasPlace = ({ data }: Pick<SearchCardRecord, 'data'>) =>
  !!(data?.city || data?.locality || data?.latitude);
