import { call, put, select } from 'typed-redux-saga';
import { decodeLinkValue } from '#/core/navigation/decodeLinkValue';
import { countGuests } from '#/core/navigation/linkStay';
import { type LinkQuery, SCREENS } from '#/core/navigation/routes';
import { latestUntil, showFailure } from '#/core/sagas';
import { selectStay } from '#/state/property/stay';
import { selectLastSearchedData } from '#/state/search/selectors';
import { type SearchCardRecord } from '#/state/search/types';
import { type RootState } from '#/state/store/rootState';
import { OfferSrpAPI } from './api';
import {
  fetchOfferSrpData,
  fetchOfferSrpDataFailed,
  fetchOfferSrpDataSuccess,
  resetData,
} from './slice';

export function* offerSrpWatcher() {
  yield* latestUntil(fetchOfferSrpData, resetData, _fetchOfferSrpData);
}

function* _fetchOfferSrpData(action: ReturnType<typeof fetchOfferSrpData>) {
  const { dealName, page = 1, params } = action.payload;
  try {
    const { guests } = yield* select(selectLastSearchedData);
    const { checkIn, checkOut } = yield* select(selectStay);
    const deal = { page, permalink: decodeLinkValue(dealName) };
    const query = { ...readLinkQuery(params, guests), guests, checkIn, checkOut, ...deal };
    yield* put(fetchOfferSrpDataSuccess(yield* call(OfferSrpAPI.fetchOfferSrpData, query)));
  } catch (error) {
    const { propertiesList } = yield* select(({ offerSrpReducer }: RootState) => offerSrpReducer);
    const hasHotels = page > 1 && propertiesList.some(({ soldOut }) => !soldOut);
    yield* showFailure(error, SCREENS.OFFERS_SRP, action, hasHotels);
    yield* put(fetchOfferSrpDataFailed());
  }
}

const ROOMS = encodeURIComponent('occupancy[]');

/**
 * What a link asks for goes to the server, which knows more keys than the app. Its rooms don't, once
 * the guest has chosen another number of guests.
 */
function readLinkQuery(params: LinkQuery, guests: SearchCardRecord['guests']) {
  const query = Object.fromEntries(
    Object.entries(params).map(([key, value]) => [
      encodeURIComponent(decodeLinkValue(key)),
      decodeLinkValue(value),
    ]),
  );
  if (countGuests(query[ROOMS]?.split(',')) !== guests) delete query[ROOMS];
  return query;
}
