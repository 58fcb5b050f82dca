import { Toast } from '@tarvilo/base';
import { call, fork, put } from 'typed-redux-saga';
import { tellFailure } from '#/core/errors/tellFailure';
import { NavigationService, SCREENS } from '#/core/navigation';
import { firstUntil, latestUntil } from '#/core/sagas';
import { forgetGuest } from '#/state/app/slice';
import { updateShowWelcomeScreen } from '../refer-and-earn';
import { Api } from './api';
import {
  callCreateReferralStart,
  createReferralFailure,
  createReferralSuccess,
  fetchInviteDetailsFailure,
  fetchInviteDetailsStart,
  fetchInviteDetailsSuccess,
} from './slice';

export function* watchSignUpReferral() {
  yield* fork(latestUntil, fetchInviteDetailsStart, forgetGuest, loadInvitation);
  yield* fork(firstUntil, callCreateReferralStart, forgetGuest, claim);
}

/** An invitation that does not hold leads to the programme that it is about. */
function* loadInvitation({ payload }: ReturnType<typeof fetchInviteDetailsStart>) {
  try {
    const { data } = yield* call(Api.fetchInviteDetails, payload);
    yield* put(fetchInviteDetailsSuccess(data));
  } catch (error) {
    yield* put(fetchInviteDetailsFailure());
    NavigationService.navigate(SCREENS.REFER_AND_EARN);
    tellFailure(error, 'Something went wrong');
  }
}

function* claim({ payload }: ReturnType<typeof callCreateReferralStart>) {
  try {
    const { data } = yield* call(Api.createReferral, payload);
    yield* put(createReferralSuccess());
    yield* put(updateShowWelcomeScreen(data.showWelcomeScreen));
    NavigationService.navigate(SCREENS.REFER_AND_EARN);
    if (data.referralError) Toast.show(data.referralError, true);
  } catch (error) {
    yield* put(createReferralFailure((error as Error).message));
  }
}
