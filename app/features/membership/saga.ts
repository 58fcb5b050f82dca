import { call, put, takeLatest } from 'typed-redux-saga';
import { SCREENS } from '#/core/navigation';
import { showFailure } from '#/core/sagas';
import { guestRecognised } from '#/state/profile/slice';
import { MembershipAPI } from './api';
import { fetchMembershipData, updateOrvaneData } from './slice';

export function* membershipSaga() {
  yield* takeLatest(fetchMembershipData, loadLanding);
}

/** The spinner goes on after a failure: without its data the page has nothing to show. */
function* loadLanding(action: ReturnType<typeof fetchMembershipData>) {
  try {
    const { data } = yield* call(MembershipAPI.getOrvaneLandingData);
    yield* put(updateOrvaneData(data));
    if (data.userData.data.tierId) yield* put(guestRecognised());
  } catch (error) {
    yield* showFailure(error, SCREENS.MEMBERSHIP, action);
  }
}
