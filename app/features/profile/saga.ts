import { logError, Toast } from '@tarvilo/base';
import { buffers } from 'redux-saga';
import { actionChannel, call, fork, put, select, take, takeEvery } from 'typed-redux-saga';
import { LogoutUser, WhatsAppLoginStatus } from '#/core/analytics/profileEvents';
import { ERROR_CONSTANTS } from '#/core/constants';
import { tellFailure } from '#/core/errors/tellFailure';
import { TABS } from '#/core/navigation';
import { latestUntil, runToEnd, showFailure, underLoader } from '#/core/sagas';
import { signOut } from '#/core/sign-in/signOut';
import { forgetGuest } from '#/state/app/slice';
import { helpAndSupport } from '#/state/profile/constants';
import { selectIsLoading, selectIsLoggedIn, selectUserData } from '#/state/profile/selectors';
import {
  getProfileLandingData,
  getUserDataFailed,
  getUserDetail,
  guestRecognised,
  guestSignedIn,
  logoutUser,
  optWhatsApp,
  resetProfileState,
  toggleWhatsAppOptStatus,
  updateUserData,
} from '#/state/profile/slice';
import { type RootState } from '#/state/store/rootState';
import { ProfileAPI } from './api';

export function* profileSaga() {
  // Sign-in cancels this request, because a late answer for signed-out guests would replace the
  // guest's own entries.
  yield* fork(latestUntil, getProfileLandingData, guestSignedIn, loadLanding);
  // Sign-out cancels this request, because a late answer would bring back the data of the former
  // guest.
  yield* fork(latestUntil, getUserDetail, resetProfileState, loadUser);
  yield* takeEvery(logoutUser, function* () {
    if (!(yield* logOutOnce())) Toast.show(ERROR_CONSTANTS.LOGOUT_UNDER_WAY);
  });
  yield* fork(switchInTurn);
}

/**
 * Loads what signed-out guests see. If a guest is signed in, the guest's own record replaces the
 * fields that it contains. Otherwise the personal fields are dropped, because the server may still
 * recognise a former guest.
 */
function* loadLanding(action: ReturnType<typeof getProfileLandingData>) {
  try {
    const { data } = yield* call(ProfileAPI.fetchProfileLandingData);
    if (data.mobile) yield* put(guestRecognised());
    const entryPoints = [...data.entryPoints, helpAndSupport];
    const { membershipBenefits, rateUsBanner } = data;
    const known = (yield* select(selectIsLoggedIn))
      ? { ...data, ...(yield* select(selectUserData)) }
      : { membershipBenefits, rateUsBanner };
    yield* put(updateUserData({ userData: { ...known, entryPoints }, entryPoints }));
  } catch (error) {
    yield* put(getUserDataFailed());
    if (!action.payload?.isQuiet) yield* showFailure(error, TABS.PROFILE, action);
  }
}

const selectEntryPoints = ({ profileReducer }: RootState) => profileReducer.entryPoints;

function* loadUser(action: ReturnType<typeof getUserDetail>) {
  const known = yield* select(selectEntryPoints);
  try {
    const { data } = yield* call(ProfileAPI.fetchUserDetail);
    const entryPoints = [...data.entryPoints, helpAndSupport];
    yield* put(updateUserData({ userData: { ...data, entryPoints }, entryPoints }));
  } catch (error) {
    if (action.payload?.isQuiet) {
      yield* put(getUserDataFailed());
      return;
    }
    // Until the guest's own record loads, show what signed-out guests see.
    yield* put(getProfileLandingData({ isQuiet: true }));
    const { FAILED_TO_LOAD_PROFILE_DATA } = ERROR_CONSTANTS;
    const isKnown = known.length > 0;
    yield* showFailure(error, TABS.PROFILE, action, isKnown, FAILED_TO_LOAD_PROFILE_DATA);
  }
}

function* logOut() {
  try {
    yield* underLoader(ProfileAPI.userLogout, ERROR_CONSTANTS.LOGOUT_UNDER_WAY);
    // Hide messages about an earlier failure or a long wait.
    Toast.hide();
    signOut();
    LogoutUser();
  } catch (error) {
    logError('The guest could not sign out', error);
    if (yield* select(selectIsLoggedIn)) Toast.show(ERROR_CONSTANTS.LOGOUT_FAILED, true);
    // The session had already ended, and an earlier message has told the guest. Only delete the
    // data of this guest.
    else yield* put(forgetGuest());
  }
}

/**
 * Ignores further presses while a request is running, because the server refuses to end a session
 * twice.
 */
const logOutOnce = runToEnd(function* () {
  yield* logOut();
  return true;
});

/** Sends one request at a time, because the server might process two in the wrong order. */
function* switchInTurn() {
  const newest = buffers.sliding<ReturnType<typeof optWhatsApp>>(1);
  const presses = yield* actionChannel(optWhatsApp.match, newest);
  while (true) yield* call(switchWhatsApp, yield* take(presses));
}

function* switchWhatsApp({ payload: optIn }: ReturnType<typeof optWhatsApp>) {
  try {
    const { message } = yield* call(ProfileAPI.optWhatsApp, optIn);
    yield* put(toggleWhatsAppOptStatus(optIn));
    // If the guest's record is loading now, the server may have read it before this change. Load
    // the record again, because the old one would change the switch back.
    if (yield* select(selectIsLoading)) yield* put(getUserDetail());
    Toast.show(message);
    WhatsAppLoginStatus({
      args: {
        action: `${optIn ? 'enable' : 'disable'} whatsapp`,
        category: 'User Profile Screen',
        status: optIn,
      },
    });
  } catch (error) {
    yield* put(toggleWhatsAppOptStatus(!optIn));
    tellFailure(error);
  }
}
