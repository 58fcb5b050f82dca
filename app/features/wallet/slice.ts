import { createAction, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { type WalletBanners, type WalletTransaction } from './types';

interface WalletData {
  /** The guest's credits. */
  totalPoints?: number;
  totalPages: number;
  /** The next page to load. Pages count from 0. */
  currentPage: number;
  transactions: WalletTransaction[];
  banners: WalletBanners;
}

interface WalletState extends WalletData {
  /** The first page is loading and will replace the whole list. */
  isLoading: boolean;
  /** The next page is loading. */
  listLoader: boolean;
}

declare module '#/state/store/rootState' {
  interface RootState {
    walletReducer: WalletState;
  }
}

const initialState: WalletState = {
  isLoading: true,
  listLoader: false,
  totalPages: 0,
  currentPage: 0,
  transactions: [],
  banners: { position: 0, list: [] },
};

const walletSlice = createSlice({
  name: 'wallet',
  initialState,
  reducers: {
    toggleLoading(state, { payload }: PayloadAction<boolean>) {
      state.isLoading = payload;
      state.listLoader = false;
    },
    toggleListLoader(state, { payload }: PayloadAction<boolean>) {
      state.listLoader = payload;
    },
    updateData: (_, { payload }: PayloadAction<WalletData>) => ({
      ...payload,
      isLoading: false,
      listLoader: false,
    }),
  },
});

export const { toggleListLoader, toggleLoading, updateData } = walletSlice.actions;
export const walletReducer = walletSlice.reducer;

/** Loads the next page, or starts again with the first one. */
export const fetchTransactions = createAction<{ isRefresh: boolean }>('wallet/fetchTransactions');
