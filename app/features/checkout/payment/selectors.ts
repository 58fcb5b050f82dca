import { selectIsLoggedIn, selectPhoneNumber } from '#/state/profile/selectors';
import { type RootState } from '#/state/store/rootState';

export const selectTraveller = (state: RootState) => state.travellerDetailsReducer.traveller;

/** Whoever books for the own phone has proved it by signing in. */
export const selectIsOwnPhone = (state: RootState) =>
  selectIsLoggedIn(state) && selectPhoneNumber(state) === selectTraveller(state).mobile;

/**
 * False while a payment runs, while prices load, and after the last pricing has failed. To be asked
 * at the press: what was last drawn may be out of date.
 */
export function canStartPayment({ appReducer, pdpReducer }: RootState) {
  const { error, errorStatus, showPriceLoader } = pdpReducer.uiState;
  return !appReducer.fullScreenLoader && !showPriceLoader && error === null && !errorStatus;
}
