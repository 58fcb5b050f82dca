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
import { type RootState } from '#/state/store/rootState';
import { ReferralAPI } from './api';
import { LEVEL_SHEET } from './constants';
import {
  checkPersonalizedCodeFailed,
  checkPersonalizedCodeSuccess,
  createPersonalizedCodeFailed,
  createPersonalizedCodeSuccess,
  getFriendTrackingData,
  getReferralLandingData,
  getReferralLevelDetails,
  getRewardTrackingData,
  getUserReferralSummary,
  initCheckPersonalizedCode,
  initCreatePersonalizedCode,
  initReferralShare,
  remindFriend,
  remindFriendSuccess,
  resetFriendTrackingData,
  resetReferAndEarnReducer,
  resetRewardTrackingData,
  setFriendTrackingData,
  setFriendTrackingError,
  setReferralLevelDetails,
  setRewardTrackingData,
  setRewardTrackingError,
  setUserReferralSummary,
  startFriendTracking,
  startRewardTracking,
  updateReferralLandingData,
} from './slice';
import { type ReferralActivity } from './types';

const { SOMETHING_WENT_WRONG } = ERROR_CONSTANTS;

const selectReferAndEarn = (state: RootState) => state.referAndEarnReducer;
const selectNewCode = (state: RootState) =>
  state.referAndEarnReducer.personalizedReferralCode.newCode;

export function* referAndEarnSaga() {
  const left = resetReferAndEarnReducer;
  yield* fork(latestUntil, getReferralLandingData, left, loadLanding);
  yield* fork(latestUntil, getReferralLevelDetails, left, loadLevelDetails);
  yield* fork(latestUntil, getFriendTrackingData, [left, resetFriendTrackingData], loadFriends);
  yield* fork(latestUntil, getRewardTrackingData, [left, resetRewardTrackingData], loadRewards);
  yield* takeEvery(remindFriend, remind);
  yield* fork(latestUntil, initReferralShare, left, reportShare);
  yield* fork(latestUntil, getUserReferralSummary, left, loadSummary);
  yield* fork(firstUntil, initCheckPersonalizedCode, left, checkCode);
  yield* fork(firstUntil, initCreatePersonalizedCode, left, createCode);
}

/** The placeholders stay after a failure: without its data the page has nothing to show. */
function* loadLanding(action: ReturnType<typeof getReferralLandingData>) {
  try {
    const { data } = yield* call(ReferralAPI.getReferralLanding);
    yield* put(updateReferralLandingData(data));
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

function* loadFriends(action: ReturnType<typeof getFriendTrackingData>) {
  const { payload } = action;
  const { trackFriends } = yield* select(selectReferAndEarn);
  const page = nextPage(payload.isRefresh, trackFriends, trackFriends.data.length);
  if (!page) return;
  yield* put(startFriendTracking());
  try {
    const { data } = yield* call(ReferralAPI.getFriendTrackingData, page, payload.levelId);
    yield* put(setFriendTrackingData({ data, page }));
  } catch (error) {
    yield* put(setFriendTrackingError(payload.isRefresh));
    yield* endTracking(error, action);
  }
}

function* loadRewards(action: ReturnType<typeof getRewardTrackingData>) {
  const { payload } = action;
  const { trackRewards } = yield* select(selectReferAndEarn);
  const page = nextPage(payload.isRefresh, trackRewards, trackRewards.rewards.length);
  if (!page) return;
  yield* put(startRewardTracking());
  try {
    const { data } = yield* call(ReferralAPI.getRewardTrackingData, page);
    yield* put(setRewardTrackingData({ data, page }));
  } catch (error) {
    yield* put(setRewardTrackingError(payload.isRefresh));
    yield* endTracking(error, action);
  }
}

/** Without its first page the list closes. Any other one can be asked for again at its end. */
function* endTracking(
  error: unknown,
  failedAction: ReturnType<typeof getFriendTrackingData | typeof getRewardTrackingData>,
) {
  const { payload, type: route } = failedAction;
  if (!payload.isRefresh) yield* put(noteFailedLoad({ route, failedAction }));
  tellFailure(error, SOMETHING_WENT_WRONG);
}

/** The number of the next page, or nothing when the list is complete. */
function nextPage(isRefresh: boolean, list: { page: number; totalCount: number }, held: number) {
  if (isRefresh) return 1;
  return held < list.totalCount ? list.page + 1 : undefined;
}

/** Friends whose reminder is on its way. */
const reminded = new Set<ReferralActivity['referralId']>();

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
    reminded.delete(referralId);
  }
}

function* reportShare() {
  yield* call(ReferralAPI.sendReferralShareEvent, yield* select(selectCleverTapId));
}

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

/** Takes the code that stands in the field by now. */
function* createCode() {
  const code = yield* select(selectNewCode);
  const request = ReferralAPI.createPersonalizedCode(code);
  if (yield* call(sendForGuest, request, SOMETHING_WENT_WRONG)) {
    yield* put(createPersonalizedCodeSuccess(code));
    yield* put(getUserReferralSummary());
  } else {
    yield* put(createPersonalizedCodeFailed());
  }
}
