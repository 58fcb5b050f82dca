import { type Action } from '@reduxjs/toolkit';
import { call, put, race, select, take, takeEvery } from 'typed-redux-saga';
import { decodeLinkValue } from '#/core/navigation/decodeLinkValue';
import { countGuests } from '#/core/navigation/linkStay';
import { type LinkQuery, SCREENS } from '#/core/navigation/routes';
import { showFailure } from '#/core/sagas';
import { selectStay } from '#/state/property/stay';
import { type SearchCardRecord } from '#/state/search/types';
import { type RootState } from '#/state/store/rootState';
import { OfferSrpAPI } from './api';
import {
  closeDeal,
  fetchOfferSrpData,
  fetchOfferSrpDataFailed,
  fetchOfferSrpDataSuccess,
} from './slice';

export function* offerSrpWatcher() {
  yield* takeEvery(fetchOfferSrpData, loadDeal);
}

/**
 * Loads one page of a deal. A new request or `closeDeal` cancels only the requests of the same
 * screen, because the screens below it may still be loading.
 */
function* loadDeal(action: ReturnType<typeof fetchOfferSrpData>) {
  const { route } = action.payload;
  const isOver = (next: Action) =>
    (fetchOfferSrpData.match(next) && next.payload.route === route) ||
    (closeDeal.match(next) && next.payload === route);
  yield* race([call(fetchPage, action), take(isOver)]);
}

function* fetchPage(action: ReturnType<typeof fetchOfferSrpData>) {
  const { dealName, page = 1, params, route } = action.payload;
  try {
    const stay = yield* select(selectStay);
    const deal = { page, permalink: decodeLinkValue(dealName) };
    const query = { ...readLinkQuery(params, stay.guests), ...stay, ...deal };
    const answer = yield* call(OfferSrpAPI.fetchOfferSrpData, query);
    yield* put(fetchOfferSrpDataSuccess({ route, page: answer }));
  } catch (error) {
    const deals = yield* select(({ offerSrpReducer }: RootState) => offerSrpReducer);
    const hasHotels = page > 1 && !!deals[route]?.propertiesList.some(({ soldOut }) => !soldOut);
    yield* showFailure(error, SCREENS.OFFERS_SRP, action, hasHotels);
    yield* put(fetchOfferSrpDataFailed(route));
  }
}

const ROOMS = encodeURIComponent('occupancy[]');

/**
 * Returns the whole query of the link, because the server uses more keys than the app. Leaves out
 * the rooms if the guest has changed the number of guests.
 */
function readLinkQuery(params: LinkQuery, guests: SearchCardRecord['guests']) {
  const query = Object.fromEntries(
    Object.entries(params).map(([key, value]) => [encodeURIComponent(key), decodeLinkValue(value)]),
  );
  if (countGuests(query[ROOMS]?.split(',')) !== guests) delete query[ROOMS];
  return query;
}
