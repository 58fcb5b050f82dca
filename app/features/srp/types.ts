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
  /** Sets the size of a picture. Append it to the URL of each picture but the first. */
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
  /** Load as many hotels as the list has now, and keep these visible until then. */
  keepsPlace?: boolean;
}

/** A choice of filters that has been counted, with its first page of hotels. */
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
