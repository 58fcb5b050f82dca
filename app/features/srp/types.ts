import { type ConsumerComps } from '@tarvilo/ui-kit';
import { type HotelSearchResult } from '#/state/search/types';

/** What the results are narrowed down by. The server composes it, the guest changes it. */
export interface SrpFilters extends ConsumerComps.FilterRecord {
  /** The latest change in words, for analytics. */
  label?: string;
  status?: string;
}

export interface TimerDetails {
  /** In minutes. */
  duration?: number;
  /** HTML, before and after the time has run out. */
  initialMsg?: string;
  finalMsg?: string;
}

/** One page of hotels. */
export interface SearchDetailsResponse {
  properties: HotelSearchResult[];
  /** Of the whole search, or of all nearby hotels. */
  totalProperties: number;
  filters: SrpFilters;
  /** Asks the picture server for a size; belongs behind the address of each further picture. */
  imageDimension?: string;
  footerMsg?: string;
  timerDetails?: TimerDetails;
}

/** Why the results are fetched. Without a flag: the first page again, with the current filters. */
export interface SrpFetchFlags {
  getNextPage?: boolean;
  /** Goes on with nearby hotels before all results are loaded. */
  searchNearby?: boolean;
  /** Analytics hear of no new search. */
  refreshData?: boolean;
  showFullScreenLoader?: boolean;
  /** Filters by what the link of the search asked for, if by anything. */
  clearFilter?: boolean;
  /** Loads as many hotels as there are, which stay in view until then. */
  keepsPlace?: boolean;
}

/** A counted choice of filters with its first page of hotels. */
export interface FilteredResults {
  filterData: SrpFilters;
  totalProperties: number;
  properties: HotelSearchResult[];
}

export interface FilterPreview {
  updatedFilterData: SrpFilters;
  successCallback: (reply: SearchDetailsResponse) => void;
  failureCallback: (error: unknown) => void;
}
