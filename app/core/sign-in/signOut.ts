import { forgetGuest } from '#/state/app/slice';
import { resetProfileState, toggleLoggedIn } from '#/state/profile/slice';
import { store } from '#/state/store/storeRef';
import { settleAllDoubts } from '../payment/doubts';
import { beginSession } from './session';

/** The guest has left: the next one on this phone sees nothing of them. */
export function signOut() {
  beginSession();
  settleAllDoubts();
  store.dispatch(toggleLoggedIn(false));
  store.dispatch(resetProfileState());
  store.dispatch(forgetGuest());
}

/** An older version or another tab may have left a guest's data here that no session belongs to. */
export function dropStrayGuest() {
  const { profileReducer, homeReducer } = store.getState();
  const isKnown = profileReducer.userData.mobile || homeReducer.homeData?.bookings;
  if (isKnown && !profileReducer.isLoggedIn) signOut();
}
