import { createAction, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { type ConsumerComps } from '@tarvilo/ui-kit';
import { Strings } from '#/core/constants';
import { toggleLoggedIn } from '#/state/profile/slice';
import { addHotels } from '#/state/search/hotelList';
import { type HotelSearchResult } from '#/state/search/types';
import { type ETAFilterKey, ETAFilterKeys, PAGE_SIZE } from './constants';
import {
  type FilteredResults,
  type FilterPreview,
  type SearchDetailsResponse,
  type SrpFetchFlags,
  type SrpFilters,
  type TimerDetails,
} from './types';

export interface SrpState {
  /** Also true before the first results. */
  isLoading: boolean;
  /** Why the last request failed, as a text for the guest. */
  error: string;
  /** The server has refused the dates of the search, so the guest can choose others. */
  areDatesRefused?: boolean;
  size: number;
  /** The next page to load. */
  page: number;
  properties: HotelSearchResult[];
  /**
   * When the first hotels arrived, in milliseconds since the epoch. 0 if they are out of date
   * because the guest has signed in or out.
   */
  arrivedAt: number;
  filterData: SrpFilters | null;
  totalProperties: number | null;
  imageDimension: string;
  /** The quote below the list. */
  viruVivov: string;
  timerDetails?: TimerDetails;
  /**
   * When today's prices end, in milliseconds since the epoch. The value remains until the app
   * restarts.
   */
  timeLeft?: number;
  nearbyPage: number;
  nearbyProperties: HotelSearchResult[];
  totalNearbyProperties: number | null;
  isLoadingNearbyProperties: boolean;
}

declare module '#/state/store/rootState' {
  interface RootState {
    srpReducer: SrpState;
  }
}

const noHotels = {
  properties: [],
  page: 1,
  nearbyProperties: [],
  nearbyPage: 1,
  totalNearbyProperties: null,
} satisfies Partial<SrpState>;

const initialState: SrpState = {
  ...noHotels,
  isLoading: true,
  error: '',
  arrivedAt: 0,
  size: PAGE_SIZE,
  filterData: null,
  totalProperties: null,
  imageDimension: '',
  viruVivov: Strings.VIRU_VIVOV,
  isLoadingNearbyProperties: false,
};

interface Page {
  srpData: SearchDetailsResponse;
  page: number;
  /** Number of pages that `srpData` contains. */
  pages?: number;
}

const srpSlice = createSlice({
  name: 'srp',
  initialState,
  reducers: {
    fetchSRPData(state, _: PayloadAction<SrpFetchFlags | undefined>) {
      state.error = '';
    },
    setIsLoading(state, { payload }: PayloadAction<boolean>) {
      state.isLoading = payload;
    },
    setIsLoadingNearbyProperties(state, { payload }: PayloadAction<boolean>) {
      state.isLoadingNearbyProperties = payload;
    },
    fetchSRPDataSuccess: {
      prepare: (payload: Page) => ({ payload, meta: { arrivedAt: Date.now() } }),
      reducer(state, { payload, meta }: PayloadAction<Page, string, { arrivedAt: number }>) {
        const { srpData, page, pages = 1 } = payload;
        const { properties, filters, totalProperties, imageDimension = '' } = srpData;
        state.isLoading = false;
        if (page === 1) {
          Object.assign(state, noHotels, { properties: [], arrivedAt: meta.arrivedAt });
        }
        addHotels(state.properties, properties);
        state.page = page + pages;
        state.filterData ??= filters;
        // An empty page means that there are no more hotels. The server's total may still include a
        // hotel that is no longer free. With that total, the list would request the next page
        // endlessly.
        state.totalProperties = properties.length > 0 ? totalProperties : state.properties.length;
        state.imageDimension = imageDimension;
        state.viruVivov = srpData.footerMsg || Strings.VIRU_VIVOV;
        state.timerDetails = srpData.timerDetails;
        const minutes = srpData.timerDetails?.duration;
        if (minutes) state.timeLeft ??= meta.arrivedAt + minutes * 60_000;
      },
    },
    fetchSRPDataFailure(
      state,
      { payload }: PayloadAction<Pick<SrpState, 'error' | 'areDatesRefused'>>,
    ) {
      Object.assign(state, payload, { isLoading: false });
    },
    updateSRPFilter(state, { payload }: PayloadAction<SrpFilters | null>) {
      state.filterData = payload;
    },
    updateSRPDataAfterFiltering(state, { payload }: PayloadAction<FilteredResults>) {
      Object.assign(state, payload, { page: 2, isLoading: false });
    },
    fetchNearbyPropertiesSuccess(state, { payload }: PayloadAction<SearchDetailsResponse>) {
      const { properties, totalProperties } = payload;
      addHotels(state.nearbyProperties, properties);
      state.nearbyPage += 1;
      // A page that is not full is the last page, even if the server's total is higher.
      const isLast = properties.length < state.size;
      state.totalNearbyProperties = isLast ? state.nearbyProperties.length : totalProperties;
    },
    clearFilter({ filterData }, { payload }: PayloadAction<ETAFilterKey>) {
      if (!filterData) return;
      const { policies, localities, price } = filterData;
      switch (payload) {
        case ETAFilterKeys.POLICY:
          policies?.forEach(deselect);
          break;
        case ETAFilterKeys.LOCALITY:
          localities?.forEach(deselect);
          break;
        case ETAFilterKeys.SORTBY:
          filterData.sortOrder = null;
          // Sorting by price has also turned on the price filter. Turn the filter off if the guest
          // has not changed the highest price.
          if (price && price.maxPrice === price.initialMaxPrice) price.isFilterApplied = false;
      }
    },
    showFullScreenSrpLoader(state) {
      Object.assign(state, noHotels, { isLoading: true });
    },
    resetSRPData: ({ timeLeft }) => ({ ...initialState, timeLeft }),
  },
  extraReducers: (builder) => {
    // Sign-in and sign-out make the prices in the list out of date, because members pay less.
    builder.addCase(toggleLoggedIn, (state) => {
      state.arrivedAt = 0;
    });
  },
});

export const {
  clearFilter,
  fetchNearbyPropertiesSuccess,
  fetchSRPData,
  fetchSRPDataFailure,
  fetchSRPDataSuccess,
  resetSRPData,
  setIsLoading,
  setIsLoadingNearbyProperties,
  showFullScreenSrpLoader,
  updateSRPDataAfterFiltering,
  updateSRPFilter,
} = srpSlice.actions;

const deselect = (item: ConsumerComps.FilterItem) => {
  item.isSelected = false;
};

/** Replaces the list with hotels that the filter sheet has already loaded. */
export const updateSRPDataAfterFilteringWithDelay = createAction<FilteredResults>(
  'srp/updateSRPDataAfterFilteringWithDelay',
);

/** Counts the hotels for filters that the guest has chosen but not applied yet. */
export const updateFilters = createAction(
  'srp/updateFilters',
  (
    updatedFilterData: SrpFilters,
    successCallback: FilterPreview['successCallback'],
    failureCallback: FilterPreview['failureCallback'],
  ) => ({ payload: { updatedFilterData, successCallback, failureCallback } }),
);

export const srpReducer = srpSlice.reducer;
