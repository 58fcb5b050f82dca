import { createSelector } from '@reduxjs/toolkit';
import { DateFormat } from '@tarvilo/base';
import { Utils } from '#/core/constants';
import { hasPlace } from '#/state/search/selectors';
import { type RootState } from '#/state/store/rootState';
import { type SrpState } from './slice';

export const selectSrp = (state: RootState) => state.srpReducer;

type PageState = 'noPlace' | 'outline' | 'noHotels' | 'hotels';

/** What the page shows: that no place is named, its outline, why there are no hotels, or the hotels. */
export function selectPageState({ searchReducer, srpReducer }: RootState): PageState {
  if (!hasPlace(searchReducer.lastSearchedData)) return 'noPlace';
  const { error, isLoading, properties, totalProperties } = srpReducer;
  const isEmpty = properties.length === 0;
  if (isLoading && isEmpty) return 'outline';
  return error || (isEmpty && totalProperties === 0) ? 'noHotels' : 'hotels';
}

/** Whether there are hotels near by to load. True until the first of them have been asked for. */
export function isMoreNearby({ nearbyProperties, totalNearbyProperties }: SrpState) {
  return nearbyProperties.length < (totalNearbyProperties ?? Infinity);
}

/** The day of arrival, as sold-out hotels name it. */
export const selectCheckInText = createSelector(
  ({ searchReducer }: RootState) => searchReducer.lastSearchedData.checkIn,
  (checkIn) => Utils.formatDate(checkIn, DateFormat.DD_MMM),
);
