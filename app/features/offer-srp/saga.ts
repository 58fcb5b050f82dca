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
    const query = { guests, checkIn, checkOut, ...readLinkQuery(params), ...deal };
    yield* put(fetchOfferSrpDataSuccess(yield* call(OfferSrpAPI.fetchOfferSrpData, query)));
  } catch (error) {
    if (page === 1) yield* showDealFailure(error);
    else if (error instanceof ApiError.ApiResponseError) showPageFailure(action);
    yield* put(fetchOfferSrpDataFailed());
  }
}

function* showDealFailure(error: unknown) {
  const errorInfo = toErrorInfo(error, SCREENS.OFFERS_SRP) ?? toUnreadableInfo(SCREENS.OFFERS_SRP);
  // The server has refused these dates, and may take others.
  const isRefusal =
    error instanceof ApiError.ApiResponseError && !(error instanceof ApiError.ServerError);
  const button = isRefusal && { buttonText: Strings.NO_PROPERTIES.CHANGE_DATES };
  yield* put(updateErrorInfo({ ...errorInfo, ...button }));
}

/** What a link asks for goes to the server, which knows more keys than the app. */
const readLinkQuery = (params: LinkQuery) =>
  Object.fromEntries(
    Object.entries(params).map(([key, value]) => [
      encodeURIComponent(decodeLinkValue(key)),
      decodeLinkValue(value),
    ]),
  );
