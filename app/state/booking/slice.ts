import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { BookingListTab, cancelled } from './constants';
import { type BookingDetail } from './types';

type ByTab<Value> = Record<BookingListTab, Value>;

interface BookingState {
  /** The tab whose list changed last. No code reads this field yet. */
  tab: BookingListTab;
  /** The last page received. Pages count from 1. */
  page: ByTab<number>;
  limit: number;
  bookingList: ByTab<BookingDetail[]>;
  isLoading: ByTab<boolean>;
  hasMore: ByTab<boolean>;
  /**
   * True if the first page could not be loaded. Then an empty list does not mean that the guest has
   * no bookings.
   */
  firstPageFailed: ByTab<boolean>;
  /** How many times a booking was made, paid or cancelled. `useBookingChanges` reads it. */
  changes: number;
  selectedBooking: BookingDetail | null;
  /** Not read anywhere yet. */
  selectedBookingIndex: number;
  isLoadingForBookingDetail: boolean;
  /** The order numbers of bookings that are being cancelled. */
  beingCancelled: string[];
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
  changes: 0,
  selectedBooking: null,
  selectedBookingIndex: 0,
  isLoadingForBookingDetail: false,
  beingCancelled: [],
  bookingCancelSuccess: false,
};

const bookingSlice = createSlice({
  name: 'booking',
  initialState,
  reducers: {
    /**
     * Loads the next page of a list. With `refresh`, loads all pages again that the list already
     * contains.
     */
    callFetchBookingList(
      state,
      { payload }: PayloadAction<{ tab: BookingListTab; refresh?: boolean }>,
    ) {
      const { tab } = payload;
      state.tab = tab;
      state.isLoading[tab] = true;
      state.firstPageFailed[tab] = false;
    },
    callFetchBookingListSuccess(
      state,
      {
        payload,
      }: PayloadAction<{
        page: number;
        tab: BookingListTab;
        data: BookingDetail[];
        refresh?: boolean;
      }>,
    ) {
      const { data, page, refresh, tab } = payload;
      state.tab = tab;
      state.isLoading[tab] = false;
      state.page[tab] = page;
      if (refresh) state.bookingList[tab] = [];
      // A new booking moves older bookings to the next page. So the next page may repeat bookings
      // that are already in the list.
      const listed = new Set(state.bookingList[tab].map(({ orderNo }) => orderNo));
      state.bookingList[tab].push(...data.filter(({ orderNo }) => !listed.has(orderNo)));
      state.hasMore[tab] = data.length === state.limit * (refresh ? page : 1);
    },
    callFetchBookingListFailure(
      state,
      { payload }: PayloadAction<{ tab: BookingListTab; refresh?: boolean }>,
    ) {
      const { refresh, tab } = payload;
      state.tab = tab;
      state.isLoading[tab] = false;
      state.firstPageFailed[tab] = !!refresh;
    },
    /**
     * A stay was booked, paid or cancelled, or the app is not sure whether this has happened. So
     * the app must load all data about bookings again.
     */
    bookingChanged(state) {
      state.changes += 1;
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
      state.bookingCancelSuccess = false;
    },
    callFetchBookingDetailsSuccess(state, { payload }: PayloadAction<BookingDetail | undefined>) {
      state.isLoadingForBookingDetail = false;
      if (!payload) return;
      state.selectedBooking = payload;
      // Update the lists, too. A list may contain the booking even if the guest opened its page
      // from another screen, or has closed this page.
      for (const list of Object.values(state.bookingList)) {
        const index = list.findIndex((listed) => isBooking(listed, payload.orderNo));
        if (index >= 0) list[index] = payload;
      }
    },
    callFetchBookingDetailsFailure(state) {
      state.isLoadingForBookingDetail = false;
    },
    callCancelBooking(
      state,
      {
        payload,
      }: PayloadAction<{ orderNo: string; cancelReason: string; cancelReasonText: string }>,
    ) {
      state.beingCancelled.push(payload.orderNo);
    },
    /**
     * Shows the success only on the page of this booking, because the guest may have opened another
     * booking since.
     */
    callCancelBookingSuccess(state, { payload }: PayloadAction<{ orderNo: string }>) {
      endCancellation(state, payload);
      state.bookingCancelSuccess = isBooking(state.selectedBooking, payload.orderNo);
      // It may take a while until the server's record shows the cancellation.
      for (const booking of [state.selectedBooking, ...Object.values(state.bookingList).flat()]) {
        if (isBooking(booking, payload.orderNo)) Object.assign(booking, cancelled);
      }
    },
    /** The cancellation has failed, or the guest has seen that it succeeded. */
    closeCancellation(state, { payload }: PayloadAction<{ orderNo: string }>) {
      endCancellation(state, payload);
      state.bookingCancelSuccess = false;
    },
    /** The bookings saga pays the link. */
    payWithLink(_state, _: PayloadAction<string>) {},
  },
});

function endCancellation(state: BookingState, { orderNo }: { orderNo: string }) {
  state.beingCancelled = state.beingCancelled.filter((other) => other !== orderNo);
}

/**
 * Compares the order numbers as texts, because the data of the home page may contain them as
 * numbers.
 */
export const isBooking = (
  booking: BookingDetail | null | undefined,
  orderNo: string,
): booking is BookingDetail => booking?.orderNo === String(orderNo);

const closed: (number | undefined)[] = [2, 3, 5];

/** True if the stay is over or cancelled, so nothing is left to pay. */
export const hasEnded = ({ guestStatus }: Pick<BookingDetail, 'guestStatus'>) =>
  closed.includes(guestStatus);

export const {
  bookingChanged,
  callCancelBooking,
  closeCancellation,
  callCancelBookingSuccess,
  callFetchBookingDetails,
  callFetchBookingDetailsFailure,
  callFetchBookingDetailsSuccess,
  callFetchBookingList,
  callFetchBookingListFailure,
  callFetchBookingListSuccess,
  payWithLink,
  resetSelectedBooking,
  setSelectedBooking,
} = bookingSlice.actions;

export const bookingReducer = bookingSlice.reducer;
