import { type Action } from '@reduxjs/toolkit';
import { call, put, select } from 'typed-redux-saga';
import { ApiError, Strings } from '#/core/constants';
import { showPageFailure } from '#/core/components';
import { toErrorInfo, toUnreadableInfo } from '#/core/errors/ApiError';
import { decodeLinkValue } from '#/core/navigation/decodeLinkValue';
import { type LinkQuery, SCREENS } from '#/core/navigation/routes';
import { latestUntil } from '#/core/sagas';
import { resetErrorInfo, updateErrorInfo } from '#/state/app/slice';
import { selectStay } from '#/state/property/stay';
import { selectLastSearchedData } from '#/state/search/selectors';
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
  yield* put(resetErrorInfo());
  try {
    const { guests } = yield* select(selectLastSearchedData);
    const { checkIn, checkOut } = yield* select(selectStay);
    const deal = { page, permalink: decodeLinkValue(dealName) };
    const query = { ...readLinkQuery(params), guests, checkIn, checkOut, ...deal };
    yield* put(fetchOfferSrpDataSuccess(yield* call(OfferSrpAPI.fetchOfferSrpData, query)));
  } catch (error) {
    const { propertiesList } = yield* select(({ offerSrpReducer }: RootState) => offerSrpReducer);
    const hasHotels = page > 1 && propertiesList.some(({ soldOut }) => !soldOut);
    if (!hasHotels) yield* showDealFailure(error, action);
    else if (error instanceof ApiError.ApiResponseError) showPageFailure(action);
    yield* put(fetchOfferSrpDataFailed());
  }
}

/** The server's answers to a stay that it cannot read, and to one that it does not take. */
const datesRefused = [400, 416];

function* showDealFailure(error: unknown, failedAction: Action) {
  const errorInfo = toErrorInfo(error, SCREENS.OFFERS_SRP) ?? toUnreadableInfo(SCREENS.OFFERS_SRP);
  const isRefusal =
    error instanceof ApiError.ApiResponseError && datesRefused.includes(error.status ?? 0);
  // The same dates would be refused again, and the screen asks for others.
  const wayOn = isRefusal ? { buttonText: Strings.NO_PROPERTIES.CHANGE_DATES } : { failedAction };
  yield* put(updateErrorInfo({ ...errorInfo, ...wayOn }));
}

/** What a link asks for goes to the server, which knows more keys than the app. */
const readLinkQuery = (params: LinkQuery) =>
  Object.fromEntries(
    Object.entries(params).map(([key, value]) => [
      encodeURIComponent(decodeLinkValue(key)),
      decodeLinkValue(value),
    ]),
  );
