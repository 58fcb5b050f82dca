import { Utils } from '#/core/constants';
import { selectIsLoggedIn, selectUserData } from '#/state/profile/selectors';
import { type RootState } from '#/state/store/rootState';

export const selectTraveller = (state: RootState) => state.travellerDetailsReducer.traveller;

/** Whoever books for the own phone has proved it by signing in, unless the server no longer knows. */
export function selectIsOwnPhone(state: RootState) {
  const own = selectUserData(state);
  const { countryCode, mobile } = selectTraveller(state);
  const isSameCountry = Utils.toDialCode(own.countryCode) === Utils.toDialCode(countryCode);
  const isProved = selectIsLoggedIn(state) && !state.pdpReducer.uiState.isPhoneDoubted;
  return isProved && own.mobile === mobile && isSameCountry;
}

/**
 * False while a payment runs, while prices load, and after the last pricing has failed. To be asked
 * at the press: what was last drawn may be out of date.
 */
export function canStartPayment({ appReducer, pdpReducer }: RootState) {
  const { errorStatus, showPriceLoader } = pdpReducer.uiState;
  return !appReducer.fullScreenLoader && !showPriceLoader && !errorStatus;
}
