import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { NetworkLayer, type NetworkRequest } from '@tarvilo/base';
import { call, put, takeLeading } from 'typed-redux-saga';
import { ERROR_CONSTANTS, Strings } from '#/core/constants';
import { messageFor } from '#/core/errors/ApiError';
import { tellFailure } from '#/core/errors/tellFailure';
import { signOut } from '#/core/sign-in/signOut';
import { callOnce } from '#/lib/api/callOnce';
import { fit, text } from '#/lib/api/fit';
import { Urls } from '#/lib/api/urls';

const initialState = {
  isLoading: false,
  title: Strings.DELETE_USER_SHEET.TITLE_TEXT,
  isUserDeleted: false,
  /** True when the attempt to delete the account has ended, with or without success. */
  accountDeletionInitiated: false,
};

const end = (isUserDeleted: boolean, title: string) => ({
  isLoading: false,
  title,
  isUserDeleted,
  accountDeletionInitiated: true,
});

/**
 * The state of the sheet. Each open sheet has its own store. Closing the sheet also cancels the
 * saga.
 */
export const deleteUserSlice = createSlice({
  name: 'deleteUser',
  initialState,
  reducers: {
    initiateDeleteUser(state) {
      state.isLoading = true;
    },
    userDeletedSuccess: (_, { payload }: PayloadAction<string>) => end(true, payload),
    userDeletedFailed: (_, { payload }: PayloadAction<string>) => end(false, payload),
  },
});

export const { initiateDeleteUser } = deleteUserSlice.actions;
const { userDeletedFailed, userDeletedSuccess } = deleteUserSlice.actions;

export function* deleteUserSaga() {
  // Ignore a second press while the first request is running. The server would refuse the second
  // request, and the guest would not learn that the first one has succeeded.
  yield* takeLeading(initiateDeleteUser, deleteUser);
}

const deleteAccount = (options: NetworkRequest['options']) =>
  NetworkLayer.delete({ service: Urls.userAccountDelete, data: null, options });

function* deleteUser() {
  try {
    const { message } = fit(
      { message: text },
      yield* call(callOnce, [Urls.userAccountDelete], deleteAccount),
    );
    yield* put(userDeletedSuccess(message));
    signOut();
  } catch (error) {
    const message = messageFor(error, ERROR_CONSTANTS.SOMETHING_WENT_WRONG);
    tellFailure(error, message);
    yield* put(userDeletedFailed(message));
  }
}
