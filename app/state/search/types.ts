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
  /** Only asked for, never stored: a whole record is searched again. */
  SEARCH = 'search',
  PROPERTY = 'property',
}

export enum SearchCalenderModalType {
  CHECK_IN = 'CHECK_IN',
  CHECK_OUT = 'CHECK_OUT',
  GUEST = 'GUEST',
  CITY_SEARCH = 'CITY_SEARCH',
}

/** What the own suggestion service wants back with the search that came of its answer. */
export interface SuggestionTracking {
  as_android_rt?: number;
  as_ios_rt?: number;
  as_query?: string;
  as_tId?: string;
  as_st?: number;
  as_qt?: number;
  as_from_google?: boolean;
}

/** The place of a search. Which fields it has depends on the kind of search. */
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

/** Filters that came with a link to the results, decoded. */
export interface LinkFilters {
  localities?: string[];
  maxPrice?: string;
  policies?: string[];
  sort?: string;
  amenities?: string[];
  brandType?: string[];
}

/** One search: the card's, the last confirmed one and every recent one. Writers set what they know. */
export interface SearchCardRecord {
  /** What the guest calls the place. Empty while none is chosen. */
  cardSearchTitle?: string;
  checkIn?: string;
  checkOut?: string;
  displayCheckIn?: string;
  displayCheckOut?: string;
  /** Whether the calendar starts on the day of departure. */
  withCheckout?: boolean;
  calendarDaysLimit?: number;
  guests?: number | null;
  defaultMinGuests?: number;
  type?: ProductSearchType;
  data?: SearchPlaceData;
  filterObject?: LinkFilters;
}

/** Where a search looks. */
export type SearchedPlace = Required<Pick<SearchCardRecord, 'cardSearchTitle' | 'type' | 'data'>>;

/** What was picked, by the kind of search. */
type PickedPlace =
  | {
      type: ProductSearchType.SEARCH;
      /** The search that is sent again, or the search card. */
      _city: SearchCardRecord;
      /** Takes over its days and guests, too. */
      recentSearch?: boolean;
      /** Reads the position again for a search around the guest. */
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
  /** Makes it the last search. Without it, only the search card takes the place over. */
  updateRecent?: boolean;
  /** Opens the results then, or the page of the single hotel that was searched for. */
  navigateToSrp?: boolean;
};

/** A hotel in a list of results: of a search, near another hotel, or of a deal. */
export type HotelSearchResult = ConsumerComps.HotelSearchResult;
