import { Toast } from '@tarvilo/base';
import { call, put } from 'typed-redux-saga';
import { tellFailure } from '#/core/errors/tellFailure';
import { NavigationService, SCREENS } from '#/core/navigation';
import { firstUntil, latestUntil } from '#/core/sagas';
import { updateShowWelcomeScreen } from '../refer-and-earn';
import { Api } from './api';
import {
  callCreateReferralStart,
  createReferralFailure,
  createReferralSuccess,
  fetchInviteDetailsFailure,
  fetchInviteDetailsStart,
  fetchInviteDetailsSuccess,
  leaveInvitation,
} from './slice';

/** Whoever signs in on the page of an invitation still wants to read it. */
export function* invitationWatcher() {
  yield* latestUntil(fetchInviteDetailsStart, leaveInvitation, loadInvitation);
}

export function* claimWatcher() {
  yield* firstUntil(callCreateReferralStart, leaveInvitation, claim);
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
