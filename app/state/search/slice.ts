import { createAction, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { count, needed, optional, text } from '#/lib/api/fit';
import { getFormattedDisplayDate, getHotelDay, getNextDate } from '#/lib/utils/dates';
import { persistSlice } from '../store/persistSlice';
import { type SearchCardRecord, type SearchUpdatePayload } from './types';

interface SearchState {
  /**
   * The search that the guest is preparing. The app uses this search only after the guest has
   * confirmed it.
   */
  searchCardData: SearchCardRecord;
  /** The last confirmed search. Results and hotel pages use it. */
  lastSearchedData: SearchCardRecord;
  recentSearches: SearchCardRecord[];
  /** The name of a picked place whose position is still being looked up. */
  awaitedPlace: string;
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
  awaitedPlace: '',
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
    updateLastSearchData(state, { payload }: PayloadAction<SearchCardRecord>) {
      state.lastSearchedData = payload;
    },
    updateRecentSearches(state, { payload }: PayloadAction<SearchCardRecord[]>) {
      state.recentSearches = payload;
    },
    awaitPlace(state, { payload }: PayloadAction<string>) {
      state.awaitedPlace = payload;
    },
  },
});

export const {
  awaitPlace,
  updateGuests,
  updateLastSearchData,
  updateRecentSearches,
  updateSearchCardData,
} = searchSlice.actions;

/** The search watcher updates the search card and, with `updateRecent`, the last search. */
export const updateSearchData = createAction<SearchUpdatePayload>('searchProduct/updateSearchData');

/** The guest has left the search card, so a place that is still being looked up is not needed. */
export const leaveSearchCard = createAction('searchProduct/leaveSearchCard');

const storedSearch = {
  cardSearchTitle: needed(text),
  ...optional({
    checkIn: text,
    checkOut: text,
    guests: count,
    data: optional({ city: text, locality: text, latitude: count, longitude: count }),
  }),
};

export const searchReducer = persistSlice(
  'searchProduct',
  { recentSearches: [storedSearch] },
  searchSlice.reducer,
);
