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
  // A late answer for strangers would replace the entries of a guest who has signed in meanwhile.
  yield* fork(latestUntil, getProfileLandingData, guestSignedIn, loadLanding);
  // A record that comes after its guest has left would bring the guest back.
  yield* fork(latestUntil, getUserDetail, resetProfileState, loadUser);
  yield* takeEvery(logoutUser, function* () {
    if (!(yield* logOutOnce())) Toast.show(ERROR_CONSTANTS.LOGOUT_UNDER_WAY);
  });
  yield* fork(switchInTurn);
}

/**
 * What the tab shows to everybody. It takes nothing from a guest whose own record is here, and tells
 * nobody else of a guest whom the server still knows, but this browser no longer.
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
    // The page for everybody stands in for the guest's own record. That record can be asked for again.
    yield* put(getProfileLandingData({ isQuiet: true }));
    const { FAILED_TO_LOAD_PROFILE_DATA } = ERROR_CONSTANTS;
    const isKnown = known.length > 0;
    yield* showFailure(error, TABS.PROFILE, action, isKnown, FAILED_TO_LOAD_PROFILE_DATA);
  }
}

function* logOut() {
  try {
    yield* underLoader(ProfileAPI.userLogout, ERROR_CONSTANTS.LOGOUT_UNDER_WAY);
    // The guest may still read that it has failed, or takes long.
    Toast.hide();
    signOut();
    LogoutUser();
  } catch (error) {
    logError('The guest could not sign out', error);
    if (yield* select(selectIsLoggedIn)) Toast.show(ERROR_CONSTANTS.LOGOUT_FAILED, true);
    // The session had ended before, and the guest was told. What it kept for them is not wanted.
    else yield* put(forgetGuest());
  }
}

/** The first call ends the session, so a second one would be refused. */
const logOutOnce = runToEnd(function* () {
  yield* logOut();
  return true;
});

/** Of two requests that are on their way together, the server may heed the older one last. */
function* switchInTurn() {
  const newest = buffers.sliding<ReturnType<typeof optWhatsApp>>(1);
  const presses = yield* actionChannel(optWhatsApp.match, newest);
  while (true) yield* call(switchWhatsApp, yield* take(presses));
}

function* switchWhatsApp({ payload: optIn }: ReturnType<typeof optWhatsApp>) {
  try {
    const { message } = yield* call(ProfileAPI.optWhatsApp, optIn);
    yield* put(toggleWhatsAppOptStatus(optIn));
    // A record that is on its way may be from before, and would turn the switch back.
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
