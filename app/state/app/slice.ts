import { type Action, createAction, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { flag } from '#/lib/api/fit';
import { persistSlice } from '../store/persistSlice';

/** An error that is shown in place of a page. */
export interface PageError {
  errorTitle: string;
  errorMessage: string;
  isOffline?: boolean;
  /** The status of the server's answer, if there was one. */
  status?: number;
  /** The action that "Try again" dispatches. */
  failedAction?: Action;
}

/** A link that arrived while the guest was looking at hotels, kept until the guest opens it. */
interface NotificationSheetData {
  notificationPath: string | null;
  notificationParams: Record<string, string | undefined> | null;
  showNotificationBottomSheet: boolean;
}

/** A payment or booking that may have succeeded although the app got no answer. */
export interface Doubt {
  /** The order with its time, or the booking's id. If the app has neither, a random id. */
  attempt: string;
  /** The phone number of the guest who was signed in. */
  guest: string;
  /** The message for the guest. */
  text: string;
}

interface AppState {
  captchaResponse: boolean;
  recaptchaKey?: string;
  showAppLevelCaptcha: boolean;
  softUpgradeModalShown: boolean;
  fullScreenLoader: boolean;
  /** True while the loader covers a payment. Then the back button does nothing. */
  isPaying: boolean;
  hasSeenWalkthrough: boolean;
  cleverTapId: string;
  /**
   * The errors that replace a page. The key is the name of the route. A list or sheet that shows
   * its own error has its own key.
   */
  pageErrors: Record<string, PageError>;
  /**
   * The actions of requests that failed while the page already showed content. The keys are the
   * same as in `pageErrors`. "Try again" dispatches the action.
   */
  failedLoads: Record<string, Action>;
  notificationSheetData: NotificationSheetData;
  /**
   * True if the server has ended the session. What the guest was doing is not lost, because the app
   * resets its slices only when somebody signs in.
   */
  hasSessionEnded: boolean;
  /**
   * Only `core/payment/doubts` reads and writes this field. That module also stores the doubts for
   * the next start of the app.
   */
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
    /** Removes the page's error and its failed request. */
    dropPageError({ failedLoads, pageErrors }, { payload }: PayloadAction<string>) {
      delete failedLoads[payload];
      delete pageErrors[payload];
    },
    /** The app saga handles this action and ends the session. */
    handleUnauthorizedAccess(state) {
      state.hasSessionEnded = true;
    },
    /** Dispatched when a guest signs out. Resets every slice under `forgetAtSignOut`. */
    forgetGuest(state) {
      state.hasSessionEnded = false;
      state.failedLoads = {};
      // Remove the waiting link, because it may be about a booking of this guest.
      state.notificationSheetData = noNotification;
    },
    setDoubts(state, { payload }: PayloadAction<Doubt[]>) {
      state.doubts = payload;
    },
    /** The app saga shows a message and opens the Search tab. */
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
    // Hide an error as soon as its action is dispatched again, by "Try again" or by the page.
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

/**
 * Dispatched when the guest tries again after a page has crashed while rendering. Slices then
 * delete the data from the server and load it again.
 */
export const dropStoredAnswers = createAction('app/dropStoredAnswers');
export const initApp = createAction('app/initApp');
export const sendAppLevelCaptchaResponse = createAction<string>('sendAppLevelCaptchaResponse');

export const appReducer = persistSlice('app', { hasSeenWalkthrough: flag }, appSlice.reducer);
