import { type Action, createAction, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { flag } from '#/lib/api/fit';
import { persistSlice } from '../store/persistSlice';

/** The error view that takes the place of a page. */
export interface PageError {
  errorTitle: string;
  errorMessage: string;
  isOffline?: boolean;
  /** The status of the server's answer, if there was one. */
  status?: number;
  /** What "Try again" sends. */
  failedAction?: Action;
}

/** A link that arrived while the guest was looking at hotels, kept until the guest opens it. */
interface NotificationSheetData {
  notificationPath: string | null;
  notificationParams: Record<string, string | undefined> | null;
  showNotificationBottomSheet: boolean;
}

/** An attempt to pay or to book that may have gone through without a word. */
export interface Doubt {
  /** The order and its time, the booking or, where neither is known, an id of the app's own. */
  attempt: string;
  /** The phone number of whoever was signed in. */
  guest: string;
  /** What the guest reads. */
  text: string;
}

interface AppState {
  captchaResponse: boolean;
  recaptchaKey?: string;
  showAppLevelCaptcha: boolean;
  softUpgradeModalShown: boolean;
  fullScreenLoader: boolean;
  /** The guest can leave any other page that is covered. */
  isPaying: boolean;
  hasSeenWalkthrough: boolean;
  cleverTapId: string;
  /** By the name of the route that has failed, or of a part with errors of its own. */
  pageErrors: Record<string, PageError>;
  /** By the same names: what could not be loaded beside all that the page shows. */
  failedLoads: Record<string, Action>;
  notificationSheetData: NotificationSheetData;
  /** The server ended the session: what the guest was doing stays until the next sign-in. */
  hasSessionEnded: boolean;
  /** `core/payment/doubts` writes and reads them, and keeps them across launches. */
  doubts: Doubt[];
}

declare module '../store/rootState' {
  interface RootState {
    appReducer: AppState;
  }
}

const noNotification: NotificationSheetData = {
  notificationPath: null,
  notificationParams: null,
  showNotificationBottomSheet: false,
};

const initialState: AppState = {
  captchaResponse: false,
  recaptchaKey: '',
  showAppLevelCaptcha: false,
  softUpgradeModalShown: false,
  fullScreenLoader: false,
  isPaying: false,
  hasSeenWalkthrough: false,
  cleverTapId: '',
  pageErrors: {},
  failedLoads: {},
  notificationSheetData: noNotification,
  hasSessionEnded: false,
  doubts: [],
};

const appSlice = createSlice({
  name: 'app',
  initialState,
  reducers: {
    showAppLevelCaptcha(state, { payload }: PayloadAction<string | undefined>) {
      state.showAppLevelCaptcha = true;
      state.recaptchaKey = payload;
    },
    hideAppLevelCaptcha(state) {
      state.showAppLevelCaptcha = false;
    },
    saveCaptchaResponse(state, { payload }: PayloadAction<boolean>) {
      state.captchaResponse = payload;
    },
    setSoftUpgradeModalShown(state) {
      state.softUpgradeModalShown = true;
    },
    showFullScreenLoader(state, { payload }: PayloadAction<{ isPaying: true } | undefined>) {
      state.fullScreenLoader = true;
      state.isPaying = !!payload;
    },
    hideFullScreenLoader(state) {
      state.fullScreenLoader = false;
      state.isPaying = false;
    },
    updateHasSeenWalkthrough(state) {
      state.hasSeenWalkthrough = true;
    },
    setCleverTapId(state, { payload }: PayloadAction<string>) {
      state.cleverTapId = payload;
    },
    showPageError({ pageErrors }, { payload }: PayloadAction<{ route: string; error: PageError }>) {
      pageErrors[payload.route] = payload.error;
    },
    noteFailedLoad(
      { failedLoads },
      { payload }: PayloadAction<{ route: string; failedAction: Action }>,
    ) {
      failedLoads[payload.route] = payload.failedAction;
    },
    /** Takes away what failed in the page's place, and what failed beside its content. */
    dropPageError({ failedLoads, pageErrors }, { payload }: PayloadAction<string>) {
      delete failedLoads[payload];
      delete pageErrors[payload];
    },
    /** The app saga ends the session. */
    handleUnauthorizedAccess(state) {
      state.hasSessionEnded = true;
    },
    /** Sent when a guest signs out. Every slice under `forgetAtSignOut` then starts anew. */
    forgetGuest(state) {
      state.hasSessionEnded = false;
      state.failedLoads = {};
      // The link that waits there may be about a booking of theirs.
      state.notificationSheetData = noNotification;
    },
    setDoubts(state, { payload }: PayloadAction<Doubt[]>) {
      state.doubts = payload;
    },
    /** The app saga tells the guest and opens the Search tab. */
    handleForbiddenAccess() {},
    setNotificationBottomSheetData(
      state,
      { payload }: PayloadAction<{ path: string; params: Record<string, string | undefined> }>,
    ) {
      state.notificationSheetData = {
        notificationPath: payload.path,
        notificationParams: payload.params,
        showNotificationBottomSheet: true,
      };
    },
    resetNotificationBottomSheetData(state) {
      state.notificationSheetData = noNotification;
    },
  },
  extraReducers: (builder) => {
    // What has failed is asked for again, by the button or by the page itself.
    builder.addDefaultCase(({ failedLoads, pageErrors }, { type }) => {
      for (const [route, failedAction] of Object.entries(failedLoads)) {
        if (failedAction.type === type) delete failedLoads[route];
      }
      for (const [route, { failedAction }] of Object.entries(pageErrors)) {
        if (failedAction?.type === type) delete pageErrors[route];
      }
    });
  },
});

export const {
  dropPageError,
  forgetGuest,
  handleForbiddenAccess,
  handleUnauthorizedAccess,
  hideAppLevelCaptcha,
  hideFullScreenLoader,
  noteFailedLoad,
  resetNotificationBottomSheetData,
  saveCaptchaResponse,
  setCleverTapId,
  setDoubts,
  setNotificationBottomSheetData,
  setSoftUpgradeModalShown,
  showAppLevelCaptcha,
  showFullScreenLoader,
  showPageError,
  updateHasSeenWalkthrough,
} = appSlice.actions;

/** A page could not be drawn. Slices drop what they keep of the server's answers, to fetch it anew. */
export const dropStoredAnswers = createAction('app/dropStoredAnswers');
export const initApp = createAction('app/initApp');
export const sendAppLevelCaptchaResponse = createAction<string>('sendAppLevelCaptchaResponse');

export const appReducer = persistSlice('app', { hasSeenWalkthrough: flag }, appSlice.reducer);
