import { settings } from '#/lib/settings';
import { type RootState } from '../store/rootState';

export const selectHomeData = (state: RootState) => state.homeReducer;
/** Trips that arrive late would push away what the guest is about to tap. */
export const selectShownHome = ({ homeReducer }: RootState) =>
  homeReducer.isOutdated && homeReducer.homeDataLoading ? undefined : homeReducer.homeData;
export const selectHelplineNumber = (state: RootState) =>
  state.homeReducer.tarvContactNo || settings.customerCare;
/** Until this hour of the night the day before can still be booked. */
export const selectGraceHour = (state: RootState) =>
  state.homeReducer.homeData?.graceBookingHour ?? 0;
export const selectBrands = (state: RootState) => state.homeReducer.homeData?.brands;
export const selectBannerModalData = (state: RootState) => state.homeReducer.bannerModalData;

/** The record of a guest outlives their session, but a signed-out guest is not greeted by name. */
export const selectFirstName = ({ profileReducer }: RootState) =>
  profileReducer.isLoggedIn ? profileReducer.userData.firstName : undefined;
