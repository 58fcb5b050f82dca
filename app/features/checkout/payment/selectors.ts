import { Utils } from '#/core/constants';
import { selectIsLoggedIn, selectUserData } from '#/state/profile/selectors';
import { type RootState } from '#/state/store/rootState';

export const selectTraveller = (state: RootState) => state.travellerDetailsReducer.traveller;

/**
 * True if the guest has signed in with the traveller's phone number. Becomes false if the server
 * refuses a booking without a one-time password, because the session may have ended.
 */
export function selectIsOwnPhone(state: RootState) {
  const own = selectUserData(state);
  const { countryCode, mobile } = selectTraveller(state);
  const isSameCountry = Utils.toDialCode(own.countryCode) === Utils.toDialCode(countryCode);
  const isProved = selectIsLoggedIn(state) && !state.pdpReducer.uiState.isPhoneDoubted;
  return isProved && own.mobile === mobile && isSameCountry;
}

/**
 * False while a payment is running, while the price loads, and after the price has failed to load.
 * Call this function when the guest presses a button, because rendered values may be out of date.
 */
export function canStartPayment({ appReducer, pdpReducer }: RootState) {
  const { errorStatus, showPriceLoader } = pdpReducer.uiState;
  return !appReducer.fullScreenLoader && !showPriceLoader && !errorStatus;
}
