import { type ConsumerComps } from '@tarvilo/ui-kit';
import { type HotelSearchResult } from '#/state/search/types';

/** The filters of the results. The server composes this record, and the guest changes it. */
export interface SrpFilters extends ConsumerComps.FilterRecord {
  /** Description of the latest change, for analytics. */
  label?: string;
  status?: string;
}

export interface TimerDetails {
  /** In minutes. */
  duration?: number;
  /** HTML texts for the time until the countdown ends, and for afterwards. */
  initialMsg?: string;
  finalMsg?: string;
}

/** One page of hotels. */
export interface SearchDetailsResponse {
  properties: HotelSearchResult[];
  /** Number of hotels of the whole search, or of all nearby hotels. */
  totalProperties: number;
  filters: SrpFilters;
  /** Sets the size of a picture. Append this text to the URL of every picture after the first. */
  imageDimension?: string;
  footerMsg?: string;
  timerDetails?: TimerDetails;
}

/** Why the results load. Without a flag, load the first page again with the current filters. */
export interface SrpFetchFlags {
  getNextPage?: boolean;
  /** Continue with nearby hotels before all results are loaded. */
  searchNearby?: boolean;
  /** Do not report a new search to analytics. */
  refreshData?: boolean;
  showFullScreenLoader?: boolean;
  /** Drop the guest's filters and use those of the link, if it has any. */
  clearFilter?: boolean;
  /**
   * Load as many hotels as the list has now. The old hotels remain visible until the new ones
   * arrive.
   */
  keepsPlace?: boolean;
}

/**
 * Filters that the guest has chosen, the number of their hotels, and the first page of these
 * hotels.
 */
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
