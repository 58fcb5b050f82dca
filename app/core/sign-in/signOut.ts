import { forgetGuest } from '#/state/app/slice';
import { resetProfileState, toggleLoggedIn } from '#/state/profile/slice';
import { store } from '#/state/store/storeRef';
import { settleAllDoubts } from '../payment/doubts';
import { beginSession } from './session';

/** Deletes the guest's data, so that the next guest on this phone does not see it. */
export function signOut() {
  beginSession();
  settleAllDoubts();
  store.dispatch(toggleLoggedIn(false));
  store.dispatch(resetProfileState());
  store.dispatch(forgetGuest());
}

/**
 * Deletes the data of a guest who is not signed in. An older version of the app or another tab may
 * have left that data.
 */
export function dropStrayGuest() {
  const { profileReducer, homeReducer } = store.getState();
  const isKnown = profileReducer.userData.mobile || homeReducer.homeData?.bookings;
  if (isKnown && !profileReducer.isLoggedIn) signOut();
}
