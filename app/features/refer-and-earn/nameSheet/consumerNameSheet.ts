/*
 * Holds the state of the name sheet and the saga that saves the name. The reducer validates first
 * and records either an error or the loading state, and the saga then reads that result to decide
 * whether to send anything. Success is reported to the sheet's own state first and to the app's
 * store after that, while a failure stays within the sheet.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { NetworkLayer } from '@tarvilo/base';
import { call, put, select, takeLeading } from 'typed-redux-saga';
import { ERROR_CONSTANTS, Utils } from '#/core/constants';
import { messageFor } from '#/core/errors/ApiError';
import { watchGuest } from '#/core/sign-in/session';
import { Urls } from '#/lib/api/urls';
import { selectCleverTapId } from '#/state/app/selectors';
import { selectUserData } from '#/state/profile/selectors';
import { getUserDetail, updateIsProfileComplete } from '#/state/profile/slice';
import { type useAppStore } from '#/state/store/hooks';

const initialState = { isLoading: false, name: '', error: '', isSuccess: false };

/** The state of one open sheet. */
export const consumerNameSheetSlice = createSlice({
  name: 'consumerNameSheet',
  initialState,
  reducers: {
    // An error from the last try stays visible while the guest types, until the next save
    // validates again.
    updateConsumerName(state, { payload }: PayloadAction<string>) {
      state.name = payload;
    },
    /** Saves the name, if it is valid. */
    initConsumerNameUpdate(state) {
      // An empty result means that the name is valid. It also removes the error of the previous
      // try.
      state.error = Utils.validateFullName(state.name);
      if (!state.error) state.isLoading = true;
    },
    // isLoading stays true, so a saved name cannot be sent again from the same sheet.
    consumerNameUpdateSuccess(state) {
      state.isSuccess = true;
    },
    /** The name stays, for another try. */
    consumerNameUpdateFailure(state, { payload }: PayloadAction<string>) {
      state.isLoading = false;
      state.error = payload;
    },
  },
});

export const { initConsumerNameUpdate, updateConsumerName } = consumerNameSheetSlice.actions;
const { consumerNameUpdateFailure, consumerNameUpdateSuccess } = consumerNameSheetSlice.actions;

type AppStore = ReturnType<typeof useAppStore>;

/** Runs with the sheet. What comes of it belongs to the whole app. */
export const createConsumerNameSheetSaga = (app: AppStore) =>
  function* consumerNameSheetSaga() {
    // Further presses are dropped while a save is running, so a double press sends one request.
    yield* takeLeading(initConsumerNameUpdate, function* saveName() {
      // The reducer has already handled the action when the worker starts, so this error belongs
      // to the current name.
      const { name, error } = yield* select((state: typeof initialState) => state);
      if (error) return;
      // Must be created before the request, to remember who was signed in when the save began.
      const isSameGuest = watchGuest();
      try {
        yield* call(NetworkLayer.post, {
          service: Urls.updateProfileData,
          data: getUpdate(app, name),
        });
        yield* put(consumerNameUpdateSuccess());
        // If the guest has changed in the meantime, the answer must not mark the new guest's
        // profile as complete.
        if (!isSameGuest()) return;
        // The sheet closes now and ends this worker, so nothing may wait.
        app.dispatch(updateIsProfileComplete(true));
        app.dispatch(getUserDetail({ isQuiet: true }));
      } catch (error) {
        yield* put(consumerNameUpdateFailure(messageFor(error, ERROR_CONSTANTS.TRY_AGAIN_LATER)));
      }
    });
  };

/**
 * Reads the app's store when the request is built, and sends the phone details the store already
 * has along with the two parts of the name.
 */
function getUpdate({ getState }: AppStore, name: string) {
  const { countryCode, mobile, isoCode } = selectUserData(getState());
  return {
    ...Utils.splitFullName(name),
    countryCode,
    mobile,
    isoCode,
    cleverTapId: selectCleverTapId(getState()),
    isPushProfile: true,
  };
}
