import { type RootState } from '../store/rootState';
import { type SearchCardRecord } from './types';

export const selectSearchCardData = (state: RootState) => state.searchReducer.searchCardData;
export const selectLastSearchedData = (state: RootState) => state.searchReducer.lastSearchedData;

/** A link to a brand names none: the guest is asked for it. */
export const hasPlace = ({ data }: Pick<SearchCardRecord, 'data'>) =>
  !!(data?.city || data?.locality || data?.latitude);
