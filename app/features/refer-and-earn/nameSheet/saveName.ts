import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { NetworkLayer } from '@tarvilo/base';
import { call, put, select, takeLeading } from 'typed-redux-saga';
import { ERROR_CONSTANTS, Utils } from '#/core/constants';
import { messageFor } from '#/core/errors/ApiError';
import { createSameGuestCheck } from '#/core/sign-in/session';
import { Urls } from '#/lib/api/urls';
import { selectCleverTapId } from '#/state/app/selectors';
import { selectUserData } from '#/state/profile/selectors';
import { getUserDetail, updateIsProfileComplete } from '#/state/profile/slice';
import { type useAppStore } from '#/state/store/hooks';

const initialState = { isLoading: false, name: '', error: '' };

/** The state of one open sheet. */
export const consumerNameSheetSlice = createSlice({
  name: 'consumerNameSheet',
  initialState,
  reducers: {
    updateConsumerName(state, { payload }: PayloadAction<string>) {
      state.name = payload;
    },
    /** Saves the name, if it is valid. */
    initConsumerNameUpdate(state) {
      state.error = Utils.validateFullName(state.name);
      if (!state.error) state.isLoading = true;
    },
    /** Keeps the name, so that the guest can try again. */
    consumerNameUpdateFailure(state, { payload }: PayloadAction<string>) {
      state.isLoading = false;
      state.error = payload;
    },
  },
});

export const { initConsumerNameUpdate, updateConsumerName } = consumerNameSheetSlice.actions;
const { consumerNameUpdateFailure } = consumerNameSheetSlice.actions;

type AppStore = ReturnType<typeof useAppStore>;

/** Runs while the sheet is open. The sheet closes when `isProfileComplete` is true. */
export function createConsumerNameSheetSaga(app: AppStore) {
  /**
   * Continues after the guest has closed the sheet, so that the app does not ask for the name
   * again.
   */
  async function saveName(name: string) {
    const isSameGuest = createSameGuestCheck();
    await NetworkLayer.post({ service: Urls.updateProfileData, data: getUpdate(app, name) });
    if (!isSameGuest()) return;
    app.dispatch(updateIsProfileComplete(true));
    app.dispatch(getUserDetail({ isQuiet: true }));
  }

  return function* consumerNameSheetSaga() {
    yield* takeLeading(initConsumerNameUpdate, function* save() {
      const { name, error } = yield* select((state: typeof initialState) => state);
      if (error) return;
      try {
        yield* call(saveName, name);
      } catch (error) {
        yield* put(consumerNameUpdateFailure(messageFor(error, ERROR_CONSTANTS.TRY_AGAIN_LATER)));
      }
    });
  };
}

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
