import { Utils } from '#/core/constants';
import { selectIsLoggedIn, selectUserData } from '#/state/profile/selectors';
import { type RootState } from '#/state/store/rootState';

export const selectTraveller = (state: RootState) => state.travellerDetailsReducer.traveller;

/**
 * True if the guest has signed in with the traveller's phone number. It becomes false if the server
 * then refuses a booking that had no one-time password.
 */
export function selectIsOwnPhone(state: RootState) {
  const own = selectUserData(state);
  const { countryCode, mobile } = selectTraveller(state);
  const isSameCountry = Utils.toDialCode(own.countryCode) === Utils.toDialCode(countryCode);
  const isProved = selectIsLoggedIn(state) && !state.pdpReducer.uiState.isPhoneDoubted;
  return isProved && own.mobile === mobile && isSameCountry;
}

/**
 * False while a payment is running, while the price loads, and after it has failed to load. Call
 * this when the guest presses a button, because rendered values may be out of date.
 */
export function canStartPayment({ appReducer, pdpReducer }: RootState) {
  const { errorStatus, showPriceLoader } = pdpReducer.uiState;
  return !appReducer.fullScreenLoader && !showPriceLoader && !errorStatus;
}
