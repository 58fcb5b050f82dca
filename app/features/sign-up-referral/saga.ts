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

/** Sign-in does not cancel the request, because the guest still wants to read the invitation. */
export function* invitationWatcher() {
  yield* latestUntil(fetchInviteDetailsStart, leaveInvitation, loadInvitation);
}

export function* claimWatcher() {
  yield* firstUntil(callCreateReferralStart, leaveInvitation, claim);
}

/**
 * If an invitation is invalid, the app opens the page of the referral programme instead. If the
 * invitation only failed to load, the guest can try again, because the invitation may still bring
 * credits.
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
    // Load the guest's credits again, because the invitation may have brought some.
    yield* put(bookingChanged());
    openProgramme();
    if (data.referralError) Toast.show(data.referralError, true);
  } catch (error) {
    tellFailure(error);
  }
}
