import { createAction, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { guestSignedIn } from '#/state/profile/slice';
import {
  type BannerData,
  type CreditsInfo,
  type ReferralActivity,
  type ReferralLandingData,
  type ReferralLevel,
  type ReferralLevelDetails,
  type ReferralReward,
  type StepsData,
  type UserSummary,
} from './types';

/** A list that arrives in pages, which count from 1. */
interface Tracking {
  isLoading: boolean;
  totalCount: number;
  /** The last one that has arrived. */
  page: number;
  /** The first page could not be loaded, so there is nothing to show. */
  error: boolean;
}

interface ReferAndEarnState {
  isLoading: boolean;
  bannerData?: BannerData;
  content?: CreditsInfo;
  levels?: ReferralLevel[];
  /** Credits for whoever signs up with a friend's code. */
  signupPoints?: number;
  userSummary?: UserSummary;
  stepsData?: StepsData;
  levelDetails: { isLoading: boolean; data: ReferralLevelDetails };
  trackFriends: Tracking & { data: ReferralActivity[] };
  trackRewards: Tracking & { rewards: ReferralReward[] };
  personalizedReferralCode: {
    newCode: string;
    isChecking: boolean;
    /** The code is free, and the guest is asked whether to take it. */
    isCheckSuccess: boolean;
    checkCodeError: string;
    isCreating: boolean;
    isCreateSuccess: boolean;
  };
  /** Greets a guest who has just signed up with a friend's code. */
  showWelcomeScreen: boolean;
}

declare module '#/state/store/rootState' {
  interface RootState {
    referAndEarnReducer: ReferAndEarnState;
  }
}

const untracked: Tracking = { isLoading: false, totalCount: 0, page: 0, error: false };

const initialState: ReferAndEarnState = {
  isLoading: true,
  levels: [],
  signupPoints: 0,
  userSummary: {},
  levelDetails: { isLoading: true, data: {} },
  trackFriends: { ...untracked, data: [] },
  trackRewards: { ...untracked, rewards: [] },
  personalizedReferralCode: {
    newCode: '',
    isChecking: false,
    isCheckSuccess: false,
    checkCodeError: '',
    isCreating: false,
    isCreateSuccess: false,
  },
  showWelcomeScreen: false,
};

/** An empty page is behind the last one. The server also counts what could not be read. */
function addPage<Row>(list: Tracking, rows: Row[], came: Row[], page: number, count: number) {
  rows.push(...came);
  const totalCount = came.length > 0 ? count : rows.length;
  Object.assign(list, { isLoading: false, error: false, page, totalCount });
}

const referAndEarnSlice = createSlice({
  name: 'referAndEarn',
  initialState,
  reducers: {
    getReferralLandingData(state) {
      state.isLoading = true;
    },
    updateReferralLandingData(state, { payload }: PayloadAction<ReferralLandingData>) {
      const { banner: bannerData, steps: stepsData, ...others } = payload;
      const { content, levels, signupPoints, userSummary } = others;
      const landing = { bannerData, stepsData, content, levels, signupPoints, userSummary };
      Object.assign(state, landing, { isLoading: false });
    },
    getReferralLevelDetails({ levelDetails }, _: PayloadAction<Pick<ReferralLevel, 'levelId'>>) {
      levelDetails.isLoading = true;
    },
    setReferralLevelDetails(state, { payload }: PayloadAction<ReferralLevelDetails>) {
      state.levelDetails = { isLoading: false, data: payload };
    },

    startFriendTracking({ trackFriends }) {
      Object.assign(trackFriends, { isLoading: true, error: false });
    },
    setFriendTrackingData(
      { trackFriends },
      {
        payload: { data, page },
      }: PayloadAction<{
        data: { activities: ReferralActivity[]; totalCount: number };
        page: number;
      }>,
    ) {
      addPage(trackFriends, trackFriends.data, data.activities, page, data.totalCount);
    },
    setFriendTrackingError({ trackFriends }, { payload }: PayloadAction<boolean>) {
      Object.assign(trackFriends, { isLoading: false, error: payload });
    },
    resetFriendTrackingData(state) {
      state.trackFriends = initialState.trackFriends;
    },
    remindFriendSuccess(
      { trackFriends },
      { payload }: PayloadAction<ReferralActivity['referralId']>,
    ) {
      const friend = trackFriends.data.find(({ referralId }) => referralId === payload);
      if (friend) friend.isReminderEnabled = false;
    },

    startRewardTracking({ trackRewards }) {
      Object.assign(trackRewards, { isLoading: true, error: false });
    },
    setRewardTrackingData(
      { trackRewards },
      {
        payload: { data, page },
      }: PayloadAction<{ data: { rewards: ReferralReward[]; totalCount: number }; page: number }>,
    ) {
      addPage(trackRewards, trackRewards.rewards, data.rewards, page, data.totalCount);
    },
    setRewardTrackingError({ trackRewards }, { payload }: PayloadAction<boolean>) {
      Object.assign(trackRewards, { isLoading: false, error: payload });
    },
    resetRewardTrackingData(state) {
      state.trackRewards = initialState.trackRewards;
    },

    setUserReferralSummary(state, { payload }: PayloadAction<UserSummary>) {
      state.userSummary = payload;
    },
    updateShowWelcomeScreen(state, { payload }: PayloadAction<boolean>) {
      state.showWelcomeScreen = payload;
    },

    updateReferralCode({ personalizedReferralCode }, { payload }: PayloadAction<string>) {
      Object.assign(personalizedReferralCode, { newCode: payload, checkCodeError: '' });
    },
    /** A new check makes what became of the last one past. */
    initCheckPersonalizedCode({ personalizedReferralCode }) {
      Object.assign(personalizedReferralCode, {
        isChecking: true,
        checkCodeError: '',
        isCheckSuccess: false,
        isCreateSuccess: false,
      });
    },
    checkPersonalizedCodeSuccess({ personalizedReferralCode }) {
      Object.assign(personalizedReferralCode, { isChecking: false, isCheckSuccess: true });
    },
    checkPersonalizedCodeFailed({ personalizedReferralCode }, { payload }: PayloadAction<string>) {
      Object.assign(personalizedReferralCode, {
        isChecking: false,
        isCheckSuccess: false,
        checkCodeError: payload,
      });
    },
    /** The question whether to take it is closed. */
    forgetCheckedCode({ personalizedReferralCode }) {
      personalizedReferralCode.isCheckSuccess = false;
    },
    initCreatePersonalizedCode({ personalizedReferralCode }) {
      personalizedReferralCode.isCreating = true;
    },
    /** The new code stands in for the old one at once, also in what friends are sent. */
    createPersonalizedCodeSuccess(state, { payload: code }: PayloadAction<string>) {
      Object.assign(state.personalizedReferralCode, { isCreating: false, isCreateSuccess: true });
      const summary = (state.userSummary ??= {});
      const message = summary.socialSharingContent?.default;
      if (summary.referralCode && message?.body) {
        message.body = message.body.replaceAll(summary.referralCode, code);
      }
      summary.referralCode = code;
    },
    createPersonalizedCodeFailed({ personalizedReferralCode }) {
      personalizedReferralCode.isCreating = false;
    },

    resetReferAndEarnReducer: () => initialState,
  },
  extraReducers: ({ addCase }) => {
    addCase(guestSignedIn, (state, { payload }) => {
      state.showWelcomeScreen = !!payload.showWelcomeScreen;
    });
  },
});

export const {
  checkPersonalizedCodeFailed,
  checkPersonalizedCodeSuccess,
  createPersonalizedCodeFailed,
  createPersonalizedCodeSuccess,
  forgetCheckedCode,
  getReferralLandingData,
  getReferralLevelDetails,
  initCheckPersonalizedCode,
  initCreatePersonalizedCode,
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
  updateReferralCode,
  updateReferralLandingData,
  updateShowWelcomeScreen,
} = referAndEarnSlice.actions;

export const referAndEarnReducer = referAndEarnSlice.reducer;

// What the watcher is asked to do, and what changes nothing yet.
const inSlice = (name: string) => `${referAndEarnSlice.name}/${name}`;

/** Asks for the next page, or starts again with the first. */
export const getFriendTrackingData = createAction<{
  levelId?: ReferralLevel['levelId'];
  isRefresh: boolean;
}>(inSlice('getFriendTrackingData'));
export const getRewardTrackingData = createAction<{ isRefresh: boolean }>(
  inSlice('getRewardTrackingData'),
);
export const remindFriend = createAction<Pick<ReferralActivity, 'referralId'>>(
  inSlice('remindFriend'),
);
export const initReferralShare = createAction(inSlice('initializeShareEvent'));
export const getUserReferralSummary = createAction(inSlice('getUserReferralSummary'));
