import { ServerError, Toast } from '@tarvilo/base';
import { call, put } from 'typed-redux-saga';
import { tellFailure } from '#/core/errors/tellFailure';
import { SCREENS } from '#/core/navigation';
import { ownRoute } from '#/core/navigation/ownRoute';
import { firstUntil, latestUntil, showFailure } from '#/core/sagas';
import { bookingChanged } from '#/state/booking/slice';
import { updateShowWelcomeScreen } from '../refer-and-earn';
import { Api } from './api';
import {
  callCreateReferralStart,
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

/**
 * An invitation that does not hold leads to the programme that it is about. One that merely could not
 * be read may bring credits yet.
 */
function* loadInvitation(action: ReturnType<typeof fetchInviteDetailsStart>) {
  try {
    const { data } = yield* call(Api.fetchInviteDetails, action.payload);
    yield* put(fetchInviteDetailsSuccess(data));
  } catch (error) {
    if (error instanceof ServerError) {
      yield* showFailure(error, SCREENS.REFERRAL_SIGN_UP, action);
      return;
    }
    openProgramme();
    tellFailure(error, 'Something went wrong');
  }
}

const openProgramme = () => ownRoute(SCREENS.REFERRAL_SIGN_UP).replace(SCREENS.REFER_AND_EARN);

function* claim({ payload }: ReturnType<typeof callCreateReferralStart>) {
  try {
    const { data } = yield* call(Api.createReferral, payload);
    yield* put(updateShowWelcomeScreen(data.showWelcomeScreen));
    // The invitation may have brought credits.
    yield* put(bookingChanged());
    openProgramme();
    if (data.referralError) Toast.show(data.referralError, true);
  } catch (error) {
    tellFailure(error);
  }
}
