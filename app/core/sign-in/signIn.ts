import { forgetGuest } from '#/state/app/slice';
import {
  guestSignedIn,
  toggleLoggedIn,
  updateIsProfileComplete,
  updateUserData,
} from '#/state/profile/slice';
import { type UserData } from '#/state/profile/types';
import { store } from '#/state/store/storeRef';
import { beginSession } from './session';

interface Guest {
  userData: UserData;
  isProfileComplete: boolean;
}

/**
 * Call this when a guest signs in, here or in another tab. The open pages remain, and load the data
 * of this guest.
 */
export function signIn({ userData, isProfileComplete }: Guest, showWelcomeScreen = false) {
  beginSession();
  // When a session expires, the app keeps the guest's data. Delete that data now, because another
  // guest may have signed in.
  if (store.getState().appReducer.hasSessionEnded) store.dispatch(forgetGuest());
  store.dispatch(updateUserData({ userData, entryPoints: [] }));
  store.dispatch(updateIsProfileComplete(isProfileComplete));
  store.dispatch(guestSignedIn({ showWelcomeScreen }));
  store.dispatch(toggleLoggedIn(true));
}
