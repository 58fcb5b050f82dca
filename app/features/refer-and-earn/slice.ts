import { createAction, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { guestSignedIn } from '#/state/profile/slice';
import {
  type BannerData,
  type CreditsInfo,
  type ReferralActivity,
  type ReferralLandingData,
  type ReferralLevel,
  type ReferralLevelDetails,
  type StepsData,
  type Tracked,
  type UserSummary,
} from './types';

/** A list that loads page by page. Pages count from 1. */
interface Pages<Row> {
  isLoading: boolean;
  rows: Row[];
  totalCount: number;
  /** The last page that has loaded. */
  page: number;
  /** True if the first page failed to load, so there is nothing to show. */
  error: boolean;
}

interface ReferAndEarnState {
  isLoading: boolean;
  bannerData?: BannerData;
  content?: CreditsInfo;
  levels?: ReferralLevel[];
  /** Credits for a guest who signs up with a friend's code. */
  signupPoints?: number;
  userSummary?: UserSummary;
  stepsData?: StepsData;
  levelDetails: { isLoading: boolean; data: ReferralLevelDetails };
  tracked: { [List in keyof Tracked]: Pages<Tracked[List]> };
  personalizedReferralCode: {
    newCode: string;
    isChecking: boolean;
    /** True if the code is free, and the guest is asked whether to take it. */
    isCheckSuccess: boolean;
    checkCodeError: string;
    isCreating: boolean;
    isCreateSuccess: boolean;
  };
  /** True after the guest has signed up with a friend's code. */
  showWelcomeScreen: boolean;
}

interface TrackedPageRequest {
  list: keyof Tracked;
  /** If undefined, friends of all levels are loaded. */
  levelId?: ReferralLevel['levelId'];
  isRefresh: boolean;
}

interface TrackedPage {
  list: keyof Tracked;
  page: number;
  rows: object[];
  totalCount: number;
}

declare module '#/state/store/rootState' {
  interface RootState {
    referAndEarnReducer: ReferAndEarnState;
  }
}

const untracked = { isLoading: false, rows: [], totalCount: 0, page: 0, error: false };

const initialState: ReferAndEarnState = {
  isLoading: true,
  levels: [],
  signupPoints: 0,
  userSummary: {},
  levelDetails: { isLoading: true, data: {} },
  tracked: { friends: untracked, rewards: untracked },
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

    /** Loads the next page, if there is one, or starts again with the first. */
    getTrackedPage({ tracked }, { payload }: PayloadAction<TrackedPageRequest>) {
      const { rows, totalCount } = tracked[payload.list];
      if (!payload.isRefresh && rows.length >= totalCount) return;
      Object.assign(tracked[payload.list], { isLoading: true, error: false });
    },
    /**
     * An empty page means that the list is complete. The server's total may include malformed rows,
     * which are left out.
     */
    addTrackedPage({ tracked }, { payload }: PayloadAction<TrackedPage>) {
      const { list, page } = payload;
      const rows = [...tracked[list].rows, ...payload.rows];
      const totalCount = payload.rows.length > 0 ? payload.totalCount : rows.length;
      Object.assign(tracked[list], { isLoading: false, rows, totalCount, page });
    },
    trackedPageFailed({ tracked }, { payload }: PayloadAction<TrackedPageRequest>) {
      Object.assign(tracked[payload.list], { isLoading: false, error: payload.isRefresh });
    },
    forgetTracked({ tracked }, { payload }: PayloadAction<keyof Tracked>) {
      Object.assign(tracked[payload], untracked);
    },
    remindFriendSuccess({ tracked }, { payload }: PayloadAction<ReferralActivity['referralId']>) {
      const friend = tracked.friends.rows.find(({ referralId }) => referralId === payload);
      if (friend) friend.isReminderEnabled = false;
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
    /** Also clears the result of the last check. */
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
    /** Dispatched when `CodeChangeSheet` closes. */
    forgetCheckedCode({ personalizedReferralCode }) {
      personalizedReferralCode.isCheckSuccess = false;
    },
    initCreatePersonalizedCode({ personalizedReferralCode }) {
      personalizedReferralCode.isCreating = true;
    },
    /** Replaces the old code at once, also in the message for friends. */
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
  addTrackedPage,
  checkPersonalizedCodeFailed,
  checkPersonalizedCodeSuccess,
  createPersonalizedCodeFailed,
  createPersonalizedCodeSuccess,
  forgetCheckedCode,
  forgetTracked,
  getReferralLandingData,
  getReferralLevelDetails,
  getTrackedPage,
  initCheckPersonalizedCode,
  initCreatePersonalizedCode,
  remindFriendSuccess,
  resetReferAndEarnReducer,
  setReferralLevelDetails,
  setUserReferralSummary,
  trackedPageFailed,
  updateReferralCode,
  updateReferralLandingData,
  updateShowWelcomeScreen,
} = referAndEarnSlice.actions;

export const referAndEarnReducer = referAndEarnSlice.reducer;

// The saga handles these actions. They do not change this state themselves.
const inSlice = (name: string) => `${referAndEarnSlice.name}/${name}`;

export const remindFriend = createAction<Pick<ReferralActivity, 'referralId'>>(
  inSlice('remindFriend'),
);
export const initReferralShare = createAction(inSlice('initializeShareEvent'));
export const getUserReferralSummary = createAction(inSlice('getUserReferralSummary'));
