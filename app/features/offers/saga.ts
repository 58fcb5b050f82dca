import { call, put } from 'typed-redux-saga';
import { ERROR_CONSTANTS } from '#/core/constants';
import { tellFailure } from '#/core/errors/tellFailure';
import { TABS } from '#/core/navigation/routes';
import { latestUntil, showFailure } from '#/core/sagas';
import { forgetGuest } from '#/state/app/slice';
import {
  fetchOffersData,
  fetchOffersDataFailed,
  fetchOffersDataSucceeded,
} from '#/state/offers/slice';
import { OfferAPI } from './api';

export function* offersWatcher() {
  yield* latestUntil(fetchOffersData, forgetGuest, _fetchOffersData);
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
