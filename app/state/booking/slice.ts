import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { BookingListTab } from './constants';
import { type BookingDetail } from './types';

type ByTab<Value> = Record<BookingListTab, Value>;

interface BookingState {
  /** The tab of the last change to a list. */
  tab: BookingListTab;
  /** The last page received. Pages count from 1. */
  page: ByTab<number>;
  limit: number;
  bookingList: ByTab<BookingDetail[]>;
  isLoading: ByTab<boolean>;
  hasMore: ByTab<boolean>;
  /** Nothing is known of the guest's bookings, which is not the same as there being none. */
  firstPageFailed: ByTab<boolean>;
  selectedBooking: BookingDetail | null;
  selectedBookingIndex: number;
  /** A booking is loaded or cancelled. */
  isLoadingForBookingDetail: boolean;
  bookingCancelSuccess: boolean;
}

declare module '../store/rootState' {
  interface RootState {
    bookingReducer: BookingState;
  }
}

const initialState: BookingState = {
  tab: BookingListTab.CURRENT,
  page: { current: 0, past: 0 },
  limit: 10,
  bookingList: { current: [], past: [] },
  isLoading: { current: false, past: false },
  hasMore: { current: true, past: true },
  firstPageFailed: { current: false, past: false },
  selectedBooking: null,
  selectedBookingIndex: 0,
  isLoadingForBookingDetail: false,
  bookingCancelSuccess: false,
};

const bookingSlice = createSlice({
  name: 'booking',
  initialState,
  reducers: {
    callFetchBookingList(
      state,
      { payload }: PayloadAction<{ tab: BookingListTab; refresh?: boolean; retry: boolean }>,
    ) {
      const { tab, refresh } = payload;
      state.tab = tab;
      state.isLoading[tab] = true;
      state.firstPageFailed[tab] = false;
      if (refresh) state.bookingList[tab] = [];
    },
    callFetchBookingListSuccess(
      state,
      { payload }: PayloadAction<{ page: number; tab: BookingListTab; data: BookingDetail[] }>,
    ) {
      const { data, page, tab } = payload;
      state.tab = tab;
      state.isLoading[tab] = false;
      state.page[tab] = page;
      state.bookingList[tab].push(...data);
      state.hasMore[tab] = data.length === state.limit;
    },
    callFetchBookingListFailure(state, { payload }: PayloadAction<{ tab: BookingListTab }>) {
      const { tab } = payload;
      state.tab = tab;
      state.isLoading[tab] = false;
      state.hasMore[tab] = false;
      state.firstPageFailed[tab] = state.bookingList[tab].length === 0;
    },
    setSelectedBooking(state, { payload }: PayloadAction<{ data: BookingDetail; index: number }>) {
      state.selectedBooking = payload.data;
      state.selectedBookingIndex = payload.index;
    },
    resetSelectedBooking(state) {
      state.selectedBooking = null;
      state.selectedBookingIndex = 0;
    },
    callFetchBookingDetails(state, _: PayloadAction<{ orderNo: string; retry: boolean }>) {
      state.isLoadingForBookingDetail = true;
      state.bookingCancelSuccess = false;
    },
    callFetchBookingDetailsSuccess(state, { payload }: PayloadAction<BookingDetail | undefined>) {
      state.isLoadingForBookingDetail = false;
      if (!payload) return;
      state.selectedBooking = payload;
      // The home page opens bookings that were not chosen from the list.
      const list = state.bookingList[state.tab];
      const listed = list[state.selectedBookingIndex];
      if (listed && String(listed.orderNo) === String(payload.orderNo)) {
        list[state.selectedBookingIndex] = payload;
      }
    },
    callFetchBookingDetailsFailure(state) {
      state.isLoadingForBookingDetail = false;
    },
    callCancelBooking(
      state,
      _: PayloadAction<{ orderNo: string; cancelReason: string; cancelReasonText: string }>,
    ) {
      state.isLoadingForBookingDetail = true;
    },
    callCancelBookingSuccess(state) {
      state.isLoadingForBookingDetail = false;
      state.bookingCancelSuccess = true;
    },
    /** Also closes the matter once the guest has read of a success. */
    callCancelBookingFailure(state) {
      state.isLoadingForBookingDetail = false;
      state.bookingCancelSuccess = false;
    },
    /** The bookings saga pays the link. */
    initializePayWithLink(_state, _: PayloadAction<string>) {},
    paymentCompleted() {},
  },
});

export const {
  callCancelBooking,
  callCancelBookingFailure,
  callCancelBookingSuccess,
  callFetchBookingDetails,
  callFetchBookingDetailsFailure,
  callFetchBookingDetailsSuccess,
  callFetchBookingList,
  callFetchBookingListFailure,
  callFetchBookingListSuccess,
  initializePayWithLink,
  paymentCompleted,
  resetSelectedBooking,
  setSelectedBooking,
} = bookingSlice.actions;

export const bookingReducer = bookingSlice.reducer;
