import { type RootState } from '../store/rootState';
import { type SearchCardRecord } from './types';

export const selectSearchCardData = (state: RootState) => state.searchReducer.searchCardData;
export const selectLastSearchedData = (state: RootState) => state.searchReducer.lastSearchedData;

/**
 * True if the search contains a place. A link to a brand contains no place, so the app must ask the
 * guest for a place.
 */
export const hasPlace = ({ data }: Pick<SearchCardRecord, 'data'>) =>
  !!(data?.city || data?.locality || data?.latitude);
