import { call, put, takeLatest } from 'typed-redux-saga';
import { SCREENS } from '#/core/navigation';
import { showFailure } from '#/core/sagas';
import { guestRecognised } from '#/state/profile/slice';
import { MembershipAPI } from './api';
import { fetchMembershipData, updateOrvaneData } from './slice';

export function* membershipSaga() {
  yield* takeLatest(fetchMembershipData, loadLanding);
}

/**
 * If the request fails, the page remains in its "loading" state, because it can show nothing
 * without its data.
 */
function* loadLanding(action: ReturnType<typeof fetchMembershipData>) {
  try {
    const { data } = yield* call(MembershipAPI.getOrvaneLandingData);
    yield* put(updateOrvaneData(data));
    if (data.userData.data.tierId) yield* put(guestRecognised());
  } catch (error) {
    yield* showFailure(error, SCREENS.MEMBERSHIP, action);
  }
}
