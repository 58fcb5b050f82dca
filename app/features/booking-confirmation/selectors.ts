import { type RootState } from '#/state/store/rootState';

export const getBookingData = (state: RootState) => state.BookingConfirmationReducer.data;
export const bannerData = (state: RootState) => getBookingData(state).bannerDetails;
export const selectStoredDetail = (state: RootState) => state.BookingConfirmationReducer.rawData;
