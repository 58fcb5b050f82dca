import { type RootState } from '../store/rootState';

export const selectBookings = (state: RootState) => state.bookingReducer;
export const selectTab = (state: RootState) => state.bookingReducer.tab;
export const selectPages = (state: RootState) => state.bookingReducer.page;
export const selectLimit = (state: RootState) => state.bookingReducer.limit;
export const selectBookingListData = (state: RootState) => state.bookingReducer.bookingList;
export const selectBookingListIsLoading = (state: RootState) => state.bookingReducer.isLoading;
export const selectBookingListHasMore = (state: RootState) => state.bookingReducer.hasMore;
export const selectFirstPageFailed = (state: RootState) => state.bookingReducer.firstPageFailed;

export const selectSelectedBooking = (state: RootState) => state.bookingReducer.selectedBooking;
export const selectIsLoading = (state: RootState) => state.bookingReducer.isLoadingForBookingDetail;
export const selectBookingCancelSuccess = (state: RootState) =>
  state.bookingReducer.bookingCancelSuccess;
export const selectPointsToCredit = (state: RootState) =>
  selectSelectedBooking(state)?.points_to_credit;
export const selectIsCancellable = (state: RootState) =>
  selectSelectedBooking(state)?.isCancellable;
export const selectCancellationPolicesTitle = (state: RootState) =>
  selectSelectedBooking(state)?.cancellationPolices?.title;
export const selectCancellationPolicesDescription = (state: RootState) =>
  selectSelectedBooking(state)?.cancellationPolices?.description;
export const selectCancellationPolicesNoShowPolicy = (state: RootState) =>
  selectSelectedBooking(state)?.cancellationPolices?.noShowPolicy;
