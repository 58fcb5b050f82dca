import { call, put, takeLatest } from 'typed-redux-saga';
import { ERROR_CONSTANTS } from '#/core/constants';
import { tellFailure } from '#/core/errors/tellFailure';
import { TABS } from '#/core/navigation/routes';
import { showFailure } from '#/core/sagas';
import {
  fetchOffersData,
  fetchOffersDataFailed,
  fetchOffersDataSucceeded,
} from '#/state/offers/slice';
import { OfferAPI } from './api';

export function* offersWatcher() {
  yield* takeLatest(fetchOffersData, _fetchOffersData);
}

function* _fetchOffersData(action: ReturnType<typeof fetchOffersData>) {
  try {
    const { data } = yield* call(OfferAPI.fetchOffersData);
    yield* put(fetchOffersDataSucceeded({ data }));
  } catch (error) {
    const isShown = yield* showFailure(error, TABS.OFFERS, action);
    if (!isShown) tellFailure(error, ERROR_CONSTANTS.FETCHING_OFFERS_DATA);
    yield* put(fetchOffersDataFailed());
  }
}
