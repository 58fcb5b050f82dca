/*
 * Holds the offers page and whether it is loading. A successful answer replaces the whole page,
 * while a failure keeps the page that was there.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { type PageSections } from '../home/types';

interface OffersState {
  isLoading: boolean;
  /** The page as the server last sent it. */
  data: PageSections | null;
}

declare module '../store/rootState' {
  interface RootState {
    offerReducer: OffersState;
  }
}

/**
 * Loading starts as true, so null data before the first answer can be told from an answer without
 * a page.
 */
const initialState: OffersState = { isLoading: true, data: null };

const offersSlice = createSlice({
  name: 'offers',
  initialState,
  reducers: {
    fetchOffersData(state) {
      if (state.data) state.isLoading = true;
    },
    fetchOffersDataSucceeded(state, { payload }: PayloadAction<{ data: PageSections | null }>) {
      state.isLoading = false;
      state.data = payload.data;
    },
    fetchOffersDataFailed(state) {
      state.isLoading = false;
    },
    /** The guest now gets deals by mail. */
    subscribeDealSuccess({ data }) {
      // Changes the stored page directly, so the next successful answer overwrites this flag with
      // the server's value.
      if (data) data.subscribed = true;
    },
  },
});

export const {
  fetchOffersData,
  fetchOffersDataFailed,
  fetchOffersDataSucceeded,
  subscribeDealSuccess,
} = offersSlice.actions;
export const offerReducer = offersSlice.reducer;
