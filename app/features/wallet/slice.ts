import { createAction, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { type WalletBanners, type WalletTransaction } from './types';

interface WalletData {
  /** The credits that the guest has. */
  totalPoints?: number;
  totalPages: number;
  /** Pages count from 0, so this is the one to ask for next. */
  currentPage: number;
  transactions: WalletTransaction[];
  banners: WalletBanners;
}

interface WalletState extends WalletData {
  /** The first page is on its way, and takes the place of the whole list. */
  isLoading: boolean;
  /** The next page is on its way. */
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

/** Asks for the next page, or starts again with the first. */
export const fetchTransactions = createAction<{ isRefresh: boolean }>('wallet/fetchTransactions');
