import { type ConsumerComps } from '@tarvilo/ui-kit';
import { type AutoSuggestion, type PlacePrediction } from '#/lib/places/suggestions';
import { type SearchCity } from '../home/types';

export enum ProductSearchType {
  RECENT = 'recently_searched',
  POPULAR_CITY = 'popular_city_search',
  CITY = 'city_search',
  SUGGESTION = 'suggestion_search',
  NEAR_YOU = 'near_you_search',
  QUICK = 'quick_search',
  TAS = 'tas_search',
  GAS = 'gas_search',
  /** Repeats a whole search. Used only in `updateSearchData`, never stored. */
  SEARCH = 'search',
  PROPERTY = 'property',
}

export enum SearchCalenderModalType {
  CHECK_IN = 'CHECK_IN',
  CHECK_OUT = 'CHECK_OUT',
  GUEST = 'GUEST',
  CITY_SEARCH = 'CITY_SEARCH',
}

/**
 * Data that comes with the chain's own suggestions. The app sends this data back when the guest
 * searches for one of these suggestions.
 */
export interface SuggestionTracking {
  as_android_rt?: number;
  as_ios_rt?: number;
  as_query?: string;
  as_tId?: string;
  as_st?: number;
  as_qt?: number;
  as_from_google?: boolean;
}

/** The place of a search. The fields depend on the kind of search. */
export interface SearchPlaceData extends SuggestionTracking {
  city?: string;
  locality?: string;
  latitude?: number;
  longitude?: number;
  enty?: string;
  description?: string;
  /** The path of a hotel's page: "/hotels-in-<city>/<hotel>.html". */
  turl?: string;
}

/** Filters from a link to the results, decoded. */
export interface LinkFilters {
  localities?: string[];
  maxPrice?: string;
  policies?: string[];
  sort?: string;
  amenities?: string[];
  brandType?: string[];
}

/** The search card, the last confirmed search, or a recent search. Any field may be missing. */
export interface SearchCardRecord {
  /** The name of the place, as shown to the guest. Empty while none is chosen. */
  cardSearchTitle?: string;
  checkIn?: string;
  checkOut?: string;
  displayCheckIn?: string;
  displayCheckOut?: string;
  /** True if the calendar opens to choose the check-out date. */
  withCheckout?: boolean;
  calendarDaysLimit?: number;
  guests?: number | null;
  defaultMinGuests?: number;
  type?: ProductSearchType;
  data?: SearchPlaceData;
  filterObject?: LinkFilters;
}

export type SearchedPlace = Required<Pick<SearchCardRecord, 'cardSearchTitle' | 'type' | 'data'>>;

/** The chosen place. Its type depends on the kind of search. */
type PickedPlace =
  | {
      type: ProductSearchType.SEARCH;
      /** The search to repeat, or the content of the search card. */
      _city: SearchCardRecord;
      /** Also uses the dates and guests of that search. */
      recentSearch?: boolean;
      /** Reads the position again, for a search near the guest. */
      updateLocation?: boolean;
    }
  | {
      type: ProductSearchType.PROPERTY | ProductSearchType.TAS;
      _city: AutoSuggestion;
      tasTracking?: SuggestionTracking;
    }
  | { type: ProductSearchType.GAS; _city: PlacePrediction }
  | { type: ProductSearchType.QUICK; _city: { city: string } }
  | { type: ProductSearchType.CITY | ProductSearchType.POPULAR_CITY; _city: SearchCity }
  | { type: ProductSearchType.NEAR_YOU; filterObject?: LinkFilters };

export type SearchUpdatePayload = PickedPlace & {
  /** Makes the place the last search. Without this, only the search card changes. */
  updateRecent?: boolean;
  /** Opens the results afterwards, or the hotel's page if a single hotel was searched for. */
  navigateToSrp?: boolean;
};

/** A hotel in the results, in a deal, or near another hotel. */
export type HotelSearchResult = ConsumerComps.HotelSearchResult;
