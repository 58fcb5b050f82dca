import { call, put, takeLatest } from 'typed-redux-saga';
import { TABS } from '#/core/navigation/routes';
import { showFailure } from '#/core/sagas';
import { DiscoverAPI } from './api';
import { getDiscoveryData, getDiscoveryDataFailure, getDiscoveryDataSuccess } from './slice';

export function* DiscoverSaga() {
  yield* takeLatest(getDiscoveryData, fetchDiscoveryData);
}

function* fetchDiscoveryData(action: ReturnType<typeof getDiscoveryData>) {
  try {
    const { data } = yield* call(DiscoverAPI.getDiscoveryData);
    yield* put(getDiscoveryDataSuccess(data));
  } catch (error) {
    yield* showFailure(error, TABS.DISCOVER, action);
    yield* put(getDiscoveryDataFailure());
  }
}
