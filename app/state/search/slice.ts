import { createAction, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { getFormattedDisplayDate, getHotelDay, getNextDate } from '#/lib/utils/dates';
import { persistSlice } from '../store/persistSlice';
import { type CurrentSearch, type SearchCardRecord, type SearchUpdatePayload } from './types';

interface SearchState {
  searchCardData: SearchCardRecord;
  /** The place picked last. It counts as searched only once the guest confirms it. */
  currentSearchData?: CurrentSearch;
  /** The last confirmed search, which the results and the hotel pages read. */
  lastSearchedData: SearchCardRecord;
  recentSearches: SearchCardRecord[];
  loadingPlaceData: boolean;
}

declare module '../store/rootState' {
  interface RootState {
    searchReducer: SearchState;
  }
}

const checkIn = getHotelDay();
const checkOut = getNextDate(checkIn);

const initialState: SearchState = {
  searchCardData: {
    cardSearchTitle: '',
    checkIn,
    checkOut,
    ...getFormattedDisplayDate(checkIn, checkOut),
    withCheckout: false,
    calendarDaysLimit: 365,
    guests: null,
    defaultMinGuests: 1,
  },
  lastSearchedData: { checkIn, checkOut, guests: null },
  recentSearches: [],
  loadingPlaceData: false,
};

const searchSlice = createSlice({
  name: 'searchProduct',
  initialState,
  reducers: {
    updateSearchCardData(state, { payload }: PayloadAction<SearchCardRecord>) {
      Object.assign(state.searchCardData, payload);
    },
    updateGuests(state, { payload }: PayloadAction<number>) {
      state.searchCardData.guests = payload;
      state.lastSearchedData.guests = payload;
    },
    updateCurrentSearchData(state, { payload }: PayloadAction<CurrentSearch>) {
      state.currentSearchData = payload;
    },
    updateLastSearchData(state, { payload }: PayloadAction<SearchCardRecord>) {
      state.lastSearchedData = payload;
    },
    updateRecentSearches(state, { payload }: PayloadAction<SearchCardRecord[]>) {
      state.recentSearches = payload;
    },
    setLoadingPlaceData(state, { payload }: PayloadAction<boolean>) {
      state.loadingPlaceData = payload;
    },
  },
});

export const {
  setLoadingPlaceData,
  updateCurrentSearchData,
  updateGuests,
  updateLastSearchData,
  updateRecentSearches,
  updateSearchCardData,
} = searchSlice.actions;

/** The search watcher turns it into the records above. */
export const updateSearchData = createAction<SearchUpdatePayload>('searchProduct/updateSearchData');

/** The guest has left the search card, and with it a place that is still being looked up. */
export const leaveSearchCard = createAction('searchProduct/leaveSearchCard');

export const searchReducer = persistSlice(
  'searchProduct',
  { recentSearches: [{}] },
  searchSlice.reducer,
);
