/*
 * Reads single fields of the profile state.
 */
import { type RootState } from '../store/rootState';

export const selectIsLoggedIn = (state: RootState) => state.profileReducer.isLoggedIn;
export const selectUserData = (state: RootState) => state.profileReducer.userData;
/**
 * Undefined until a profile is known. Signing out with `toggleLoggedIn` keeps the number, so it
 * does not prove that a guest is signed in.
 */
export const selectPhoneNumber = (state: RootState) => state.profileReducer.userData.mobile;
export const selectCountryCode = (state: RootState) => state.profileReducer.userData.countryCode;
export const selectIsLoading = (state: RootState) => state.profileReducer.isLoading;
export const selectIsProfileDataFetched = (state: RootState) =>
  state.profileReducer.isProfileDataFetched;
