import { createSelector } from '@reduxjs/toolkit';
import { DateFormat } from '@tarvilo/base';
import { Utils } from '#/core/constants';
import { hasPlace } from '#/state/search/selectors';
import { type RootState } from '#/state/store/rootState';
import { type SrpState } from './slice';

export const selectSrp = (state: RootState) => state.srpReducer;

type PageState = 'noPlace' | 'outline' | 'noHotels' | 'hotels';

/**
 * What the page shows: a question for the place, placeholders, the reason why there are no hotels,
 * or the hotels.
 */
export function selectPageState({ searchReducer, srpReducer }: RootState): PageState {
  if (!hasPlace(searchReducer.lastSearchedData)) return 'noPlace';
  const { error, isLoading, properties, totalProperties } = srpReducer;
  const isEmpty = properties.length === 0;
  if (isLoading && isEmpty) return 'outline';
  return error || (isEmpty && totalProperties === 0) ? 'noHotels' : 'hotels';
}

/** True if more nearby hotels can be loaded, or if the first have not arrived yet. */
export function isMoreNearby({ nearbyProperties, totalNearbyProperties }: SrpState) {
  return nearbyProperties.length < (totalNearbyProperties ?? Infinity);
}

/** The check-in date, for the text on sold-out hotels. */
export const selectCheckInText = createSelector(
  ({ searchReducer }: RootState) => searchReducer.lastSearchedData.checkIn,
  (checkIn) => Utils.formatDate(checkIn, DateFormat.DD_MMM),
);
