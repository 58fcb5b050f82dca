import { type RootState } from '../store/rootState';

export const selectBookings = (state: RootState) => state.bookingReducer;
export const selectPages = (state: RootState) => state.bookingReducer.page;
export const selectBookingListData = (state: RootState) => state.bookingReducer.bookingList;
export const selectBookingListIsLoading = (state: RootState) => state.bookingReducer.isLoading;
export const selectBookingListHasMore = (state: RootState) => state.bookingReducer.hasMore;
export const selectFirstPageFailed = (state: RootState) => state.bookingReducer.firstPageFailed;

export const selectSelectedBooking = (state: RootState) => state.bookingReducer.selectedBooking;
/**
 * True while a booking is loading or being cancelled. The guest cannot pay then, because afterwards
 * there may be nothing left to pay.
 */
export const selectIsBusy = ({ bookingReducer }: RootState, orderNo: string) =>
  bookingReducer.isLoadingForBookingDetail || bookingReducer.beingCancelled.includes(orderNo);
export const selectBookingCancelSuccess = (state: RootState) =>
  state.bookingReducer.bookingCancelSuccess;
