import { createSlice, isAnyOf, type PayloadAction } from '@reduxjs/toolkit';
import { initializePayWithLink as payFromHome } from '../home/slice';
import { initPayment } from '../property/slice';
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
  /** A booking may have been made or paid since the lists were loaded. */
  isOutdated: boolean;
  /** A booking has left the server's list, and the first of the next page has moved up for it. */
  hasMovedUp: boolean;
  selectedBooking: BookingDetail | null;
  selectedBookingIndex: number;
  /** A booking is loaded or cancelled. */
  isLoadingForBookingDetail: boolean;
  /** The last booking that was asked for could not be loaded. */
  hasDetailFailed: boolean;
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
  isOutdated: false,
  hasMovedUp: false,
  selectedBooking: null,
  selectedBookingIndex: 0,
  isLoadingForBookingDetail: false,
  hasDetailFailed: false,
  bookingCancelSuccess: false,
};

const bookingSlice = createSlice({
  name: 'booking',
  initialState,
  reducers: {
    callFetchBookingList(
      state,
      { payload }: PayloadAction<{ tab: BookingListTab; refresh?: boolean }>,
    ) {
      const { tab, refresh } = payload;
      state.tab = tab;
      state.isLoading[tab] = true;
      state.firstPageFailed[tab] = false;
      if (!refresh) return;
      state.bookingList[tab] = [];
      state.isOutdated = false;
    },
    callFetchBookingListSuccess(
      state,
      { payload }: PayloadAction<{ page: number; tab: BookingListTab; data: BookingDetail[] }>,
    ) {
      const { data, page, tab } = payload;
      state.tab = tab;
      state.isLoading[tab] = false;
      state.page[tab] = page;
      // Bookings that are made meanwhile move others on to a page that is still to come.
      const listed = new Set(state.bookingList[tab].map(({ orderNo }) => String(orderNo)));
      state.bookingList[tab].push(...data.filter(({ orderNo }) => !listed.has(String(orderNo))));
      state.hasMore[tab] = data.length === state.limit;
      if (tab === BookingListTab.CURRENT) state.hasMovedUp = false;
    },
    callFetchBookingListFailure(state, { payload }: PayloadAction<{ tab: BookingListTab }>) {
      const { tab } = payload;
      state.tab = tab;
      state.isLoading[tab] = false;
      state.hasMore[tab] = false;
      state.firstPageFailed[tab] = state.bookingList[tab].length === 0;
    },
    /** The lists load anew when the guest comes back to them. */
    noteBookingChange(state) {
      state.isOutdated = true;
    },
    setSelectedBooking(state, { payload }: PayloadAction<{ data: BookingDetail; index: number }>) {
      state.selectedBooking = payload.data;
      state.selectedBookingIndex = payload.index;
    },
    resetSelectedBooking(state) {
      state.selectedBooking = null;
      state.selectedBookingIndex = 0;
    },
    callFetchBookingDetails(state, _: PayloadAction<{ orderNo: string }>) {
      state.isLoadingForBookingDetail = true;
      state.hasDetailFailed = false;
      state.bookingCancelSuccess = false;
    },
    callFetchBookingDetailsSuccess(state, { payload }: PayloadAction<BookingDetail | undefined>) {
      state.isLoadingForBookingDetail = false;
      if (!payload) return;
      state.selectedBooking = payload;
      // The guest may have left its page, or come from elsewhere than the list.
      for (const list of Object.values(state.bookingList)) {
        const index = list.findIndex((listed) => isBooking(listed, payload.orderNo));
        if (index >= 0) list[index] = payload;
      }
    },
    callFetchBookingDetailsFailure(state) {
      state.isLoadingForBookingDetail = false;
      state.hasDetailFailed = true;
    },
    callCancelBooking(
      state,
      _: PayloadAction<{ orderNo: string; cancelReason: string; cancelReasonText: string }>,
    ) {
      state.isLoadingForBookingDetail = true;
    },
    /** Only the page that shows the booking tells of it: the guest may look at another one by now. */
    callCancelBookingSuccess(state, { payload }: PayloadAction<{ orderNo: string }>) {
      state.isLoadingForBookingDetail = false;
      state.bookingCancelSuccess = isBooking(state.selectedBooking, payload.orderNo);
      state.hasMovedUp = true;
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
  extraReducers: (builder) => {
    // However it ends, the guest will look here for what became of the money.
    builder.addMatcher(isAnyOf(initPayment, payFromHome), (state) => {
      state.isOutdated = true;
    });
  },
});

/** The server sends order numbers as texts and as numbers. */
export function isBooking(booking: BookingDetail | null | undefined, orderNo: string) {
  return !!booking && String(booking.orderNo) === String(orderNo);
}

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
  noteBookingChange,
  paymentCompleted,
  resetSelectedBooking,
  setSelectedBooking,
} = bookingSlice.actions;

export const bookingReducer = bookingSlice.reducer;
