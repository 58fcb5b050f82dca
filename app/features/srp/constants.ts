import { type ConsumerComps } from '@tarvilo/ui-kit';
import { Strings } from '#/core/constants';

export const PAGE_SIZE = 5;

/** Filters with a chip of their own below the results. */
export const ETAFilterKeys = {
  POLICY: 'policies',
  LOCALITY: 'locality',
  SORTBY: 'sortBy',
} as const;

export type ETAFilterKey = (typeof ETAFilterKeys)[keyof typeof ETAFilterKeys];

export const etaFilters = [
  { key: ETAFilterKeys.POLICY, placeholder: Strings.SRP_ETA_FILTER_STRIP.POLICIES },
  { key: ETAFilterKeys.LOCALITY, placeholder: Strings.SRP_ETA_FILTER_STRIP.LOCALITY },
  { key: ETAFilterKeys.SORTBY, placeholder: Strings.SRP_ETA_FILTER_STRIP.SORT },
];

export const DEFAULT_SORT_DATA: ConsumerComps.SortOption[] = [
  { name: 'Recommended', value: null },
  { name: 'Price (High to low)', value: 'price_desc' },
  { name: 'Price (Low to high)', value: 'price_asc' },
];

/** Offered only in a search for hotels near the guest. */
export const DISTANCE_FILTER = { name: 'Distance', value: 'distance' };

/** Actions of the reducer behind the filter sheet. */
export const LocalFiltersActionTypes = {
  UPDATE_FILTERS: 'UPDATE_FILTERS',
  UPDATE_PROPERTIES: 'UPDATE_PROPERTIES',
  SET_LOADING: 'SET_LOADING',
  SHOW_RESULTS: 'SHOW_RESULTS',
} as const;
