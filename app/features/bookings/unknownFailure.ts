import { type Action } from '@reduxjs/toolkit';
import { ERROR_CONSTANTS } from '#/core/constants';

/** For the error view of a load whose own error is no longer known. Its button sends the action. */
export const getUnknownFailure = (failedAction: Action) => ({
  errorTitle: ERROR_CONSTANTS.SOMETHING_WENT_WRONG,
  errorMessage: ERROR_CONSTANTS.TRY_AGAIN,
  buttonText: ERROR_CONSTANTS.BTN_TRY_AGAIN,
  failedAction,
});
