import { settings } from '#/lib/settings';
import { type RootState } from '../store/rootState';

export const selectHomeData = (state: RootState) => state.homeReducer;
/**
 * Returns undefined while the page reloads after the guest has signed in. Otherwise the guest's
 * trips would appear late and move the buttons that the guest is about to press.
 */
export const selectShownHome = ({ homeReducer }: RootState) =>
  homeReducer.isOutdated && homeReducer.homeDataLoading ? undefined : homeReducer.homeData;
export const selectHelplineNumber = (state: RootState) =>
  state.homeReducer.tarvContactNo || settings.customerCare;
/** Until this hour of the morning, guests can still book the previous night. */
export const selectGraceHour = (state: RootState) =>
  state.homeReducer.homeData?.graceBookingHour ?? 0;
export const selectBrands = (state: RootState) => state.homeReducer.homeData?.brands;
export const selectBannerModalData = (state: RootState) => state.homeReducer.bannerModalData;

/**
 * Returns undefined if the guest has signed out. The app keeps the guest's record then, but must
 * not greet them by name.
 */
export const selectFirstName = ({ profileReducer }: RootState) =>
  profileReducer.isLoggedIn ? profileReducer.userData.firstName : undefined;
