import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { type DiscoverDetails } from './types';

interface DiscoverState {
  isLoading: boolean;
  data: DiscoverDetails | null;
}

declare module '#/state/store/rootState' {
  interface RootState {
    discoverReducer: DiscoverState;
  }
}

const initialState: DiscoverState = { isLoading: true, data: null };

const discoverSlice = createSlice({
  name: 'discover',
  initialState,
  reducers: {
    getDiscoveryData(state) {
      state.isLoading = true;
    },
    getDiscoveryDataSuccess: (_, { payload }: PayloadAction<DiscoverDetails>) => ({
      isLoading: false,
      data: payload,
    }),
    getDiscoveryDataFailure: () => ({ isLoading: false, data: null }),
  },
});

export const { getDiscoveryData, getDiscoveryDataFailure, getDiscoveryDataSuccess } =
  discoverSlice.actions;
export const discoverReducer = discoverSlice.reducer;
