import { settings } from '#/lib/settings';
import { type RootState } from '../store/rootState';

export const selectHomeData = (state: RootState) => state.homeReducer;
/**
 * Undefined while the page reloads after signing in: trips that appear late would move what the
 * guest is about to press.
 */
export const selectShownHome = ({ homeReducer }: RootState) =>
  homeReducer.isOutdated && homeReducer.homeDataLoading ? undefined : homeReducer.homeData;
export const selectHelplineNumber = (state: RootState) =>
  state.homeReducer.tarvContactNo || settings.customerCare;
/** Until this hour of the morning guests can still book the night before. */
export const selectGraceHour = (state: RootState) =>
  state.homeReducer.homeData?.graceBookingHour ?? 0;
export const selectBrands = (state: RootState) => state.homeReducer.homeData?.brands;
export const selectBannerModalData = (state: RootState) => state.homeReducer.bannerModalData;

/** The guest's record is kept after signing out, but then the app must not greet them by name. */
export const selectFirstName = ({ profileReducer }: RootState) =>
  profileReducer.isLoggedIn ? profileReducer.userData.firstName : undefined;
