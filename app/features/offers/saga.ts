/*
 * Loads the offers on request and stores the result or the failure. A new request cancels an
 * unfinished one, so an older answer cannot replace a newer one.
 */
import { call, put, select, takeLatest } from 'typed-redux-saga';
import { ERROR_CONSTANTS } from '#/core/constants';
import { TABS } from '#/core/navigation/routes';
import { showFailure } from '#/core/sagas';
import {
  fetchOffersData,
  fetchOffersDataFailed,
  fetchOffersDataSucceeded,
} from '#/state/offers/slice';
import { type RootState } from '#/state/store/rootState';
import { OfferAPI } from './api';

const selectOffers = (state: RootState) => state.offerReducer.data;

export function* offersWatcher() {
  yield* takeLatest(fetchOffersData, loadOffers);
}

function* loadOffers(action: ReturnType<typeof fetchOffersData>) {
  try {
    const { data } = yield* call(OfferAPI.fetchOffersData);
    yield* put(fetchOffersDataSucceeded({ data }));
  } catch (error) {
    // Tells `showFailure` whether the store still holds offers from an earlier load, because an
    // empty page must show the error itself.
    const isShown = !!(yield* select(selectOffers));
    const { FETCHING_OFFERS_DATA } = ERROR_CONSTANTS;
    yield* showFailure(error, TABS.OFFERS, action, isShown, FETCHING_OFFERS_DATA);
    yield* put(fetchOffersDataFailed());
  }
}
