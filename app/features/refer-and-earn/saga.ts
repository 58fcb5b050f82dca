/*
 * Does the feature's requests and turns their answers into actions for the slice. The reducer sees
 * each action before the workers here do, so it has already set the loading flags, and a worker
 * has to end them with a success or a failure. Most watchers also take the action that resets the
 * page, which ends their work when the guest leaves. Failures reach the guest as an error on the
 * page or the sheet, as a toast, or as a text beside the code field.
 */
import { Toast } from '@tarvilo/base';
import { call, fork, put, select, takeEvery } from 'typed-redux-saga';
import { ERROR_CONSTANTS, Strings } from '#/core/constants';
import { messageFor } from '#/core/errors/ApiError';
import { sendForGuest } from '#/core/errors/sendForGuest';
import { tellFailure } from '#/core/errors/tellFailure';
import { SCREENS } from '#/core/navigation';
import { firstUntil, latestUntil, showFailure, underLoader } from '#/core/sagas';
import { selectCleverTapId } from '#/state/app/selectors';
import { noteFailedLoad } from '#/state/app/slice';
import { guestRecognised } from '#/state/profile/slice';
import { type RootState } from '#/state/store/rootState';
import { ReferralAPI } from './api';
import { LEVEL_SHEET } from './constants';
import {
  addTrackedPage,
  checkPersonalizedCodeFailed,
  checkPersonalizedCodeSuccess,
  createPersonalizedCodeFailed,
  createPersonalizedCodeSuccess,
  forgetTracked,
  getReferralLandingData,
  getReferralLevelDetails,
  getTrackedPage,
  getUserReferralSummary,
  initCheckPersonalizedCode,
  initCreatePersonalizedCode,
  initReferralShare,
  remindFriend,
  remindFriendSuccess,
  resetReferAndEarnReducer,
  setReferralLevelDetails,
  setUserReferralSummary,
  trackedPageFailed,
  updateReferralLandingData,
} from './slice';
import { type ReferralActivity } from './types';

const { SOMETHING_WENT_WRONG } = ERROR_CONSTANTS;

const selectTracked = (state: RootState) => state.referAndEarnReducer.tracked;
const selectNewCode = (state: RootState) =>
  state.referAndEarnReducer.personalizedReferralCode.newCode;

/**
 * Starts one watcher for each kind of request. For loads the latest request counts, while for
 * checking and creating a code the first one does, so that a second press sends nothing.
 */
export function* referAndEarnSaga() {
  const left = resetReferAndEarnReducer;
  yield* fork(latestUntil, getReferralLandingData, left, loadLanding);
  yield* fork(latestUntil, getReferralLevelDetails, left, loadLevelDetails);
  // The sheet can close while the page stays open, so forgetting the list has to stop its load
  // too.
  yield* fork(latestUntil, getTrackedPage, [left, forgetTracked], loadTracked);
  // Reminders to different friends may run side by side, and leaving the page does not stop them.
  yield* takeEvery(remindFriend, remind);
  yield* fork(latestUntil, initReferralShare, left, reportShare);
  yield* fork(latestUntil, getUserReferralSummary, left, loadSummary);
  yield* fork(firstUntil, initCheckPersonalizedCode, left, checkCode);
  yield* fork(firstUntil, initCreatePersonalizedCode, left, createCode);
}

/**
 * After a failure the placeholders remain, because the page has nothing to show without its data.
 */
function* loadLanding(action: ReturnType<typeof getReferralLandingData>) {
  try {
    const { data } = yield* call(ReferralAPI.getReferralLanding);
    yield* put(updateReferralLandingData(data));
    if (data.userSummary?.referralCode) yield* put(guestRecognised());
  } catch (error) {
    yield* showFailure(error, SCREENS.REFER_AND_EARN, action);
  }
}

function* loadLevelDetails(action: ReturnType<typeof getReferralLevelDetails>) {
  try {
    const { levelId } = action.payload;
    const { data } = yield* call(ReferralAPI.getReferralLevelDetails, levelId);
    yield* put(setReferralLevelDetails(data));
  } catch (error) {
    yield* showFailure(error, LEVEL_SHEET, action);
  }
}

/**
 * If the first page fails, the list closes. If a later one fails, the guest can try again at the
 * end of the list.
 */
function* loadTracked(action: ReturnType<typeof getTrackedPage>) {
  const { list, levelId, isRefresh } = action.payload;
  const tracked = (yield* select(selectTracked))[list];
  // The reducer leaves isLoading false if the list is already complete, for example with 3 rows of
  // 3. Without this check, every arrival at the end of the list would send a request.
  if (!tracked.isLoading) return;
  // The stored page only moves on after a success. If page 2 fails, it is still 1, so the next try
  // asks for page 2 again.
  const page = isRefresh ? 1 : tracked.page + 1;
  try {
    const came = yield* call(() =>
      list === 'friends'
        ? ReferralAPI.getFriendTrackingData(page, levelId)
        : ReferralAPI.getRewardTrackingData(page),
    );
    yield* put(addTrackedPage({ list, page, ...came }));
  } catch (error) {
    // The reducer takes the error flag from isRefresh, so the whole request is passed on.
    yield* put(trackedPageFailed(action.payload));
    // Noted with its action, so that the load can be repeated from the end of the list. A failed
    // first page is not noted, because the list closes.
    if (!isRefresh) yield* put(noteFailedLoad({ route: action.type, failedAction: action }));
    tellFailure(error, SOMETHING_WENT_WRONG);
  }
}

/** Friends whose reminder is being sent. */
const reminded = new Set<ReferralActivity['referralId']>();

/**
 * The button stays enabled in the store until the server has answered, so the set is what stops a
 * second press. The id is added before the first yield, which leaves no gap between check and
 * entry.
 */
function* remind({ payload: { referralId } }: ReturnType<typeof remindFriend>) {
  if (reminded.has(referralId)) return;
  reminded.add(referralId);
  try {
    const ask = () => ReferralAPI.sendReferralReminder(referralId);
    const { message } = yield* underLoader(ask, ERROR_CONSTANTS.STILL_UNDER_WAY);
    yield* put(remindFriendSuccess(referralId));
    Toast.show(message);
  } catch (error) {
    tellFailure(error, SOMETHING_WENT_WRONG);
  } finally {
    // Runs after a failure as well, so that the guest can remind the same friend again.
    reminded.delete(referralId);
  }
}

function* reportShare() {
  yield* call(ReferralAPI.sendReferralShareEvent, yield* select(selectCleverTapId));
}

/**
 * Also runs after a new code has been created, to fetch the summary that goes with it.
 */
function* loadSummary(action: ReturnType<typeof getUserReferralSummary>) {
  try {
    const { data } = yield* call(ReferralAPI.getReferralSummary);
    yield* put(setUserReferralSummary(data));
  } catch (error) {
    yield* showFailure(error, SCREENS.REFER_AND_EARN, action, true, SOMETHING_WENT_WRONG);
  }
}

function* checkCode() {
  const code = yield* select(selectNewCode);
  // The failure action is needed even without a request, because the reducer has already set
  // isChecking.
  if (!code) {
    yield* put(checkPersonalizedCodeFailed(Strings.REFER_AND_EARN_SCREEN.ENTER_NEW_CODE_ERROR));
    return;
  }
  try {
    yield* call(ReferralAPI.checkPersonalizedCode, code);
    yield* put(checkPersonalizedCodeSuccess());
  } catch (error) {
    yield* put(checkPersonalizedCodeFailed(messageFor(error, SOMETHING_WENT_WRONG)));
  }
}

/** Saves the code that is in the field now. */
function* createCode() {
  const code = yield* select(selectNewCode);
  // The request starts here, with the code read above. What the guest types later does not change
  // it.
  const request = ReferralAPI.createPersonalizedCode(code);
  if (yield* call(sendForGuest, request, SOMETHING_WENT_WRONG)) {
    // Comes before the reload, so the new code is shown even if the summary cannot be loaded.
    yield* put(createPersonalizedCodeSuccess(code));
    yield* put(getUserReferralSummary());
  } else {
    yield* put(createPersonalizedCodeFailed());
  }
}
