import { logError } from '@tarvilo/base';
import { call, put, takeLatest } from 'typed-redux-saga';
import { toPageError } from '#/core/errors/ApiError';
import { OfferApi } from './api';
import { listOffers } from './listOffers';
import { fetchOffer, fetchOfferFailure, fetchOfferSuccess } from './slice';

/** Runs while the offers page is open, in the page's own store. */
export function* offerWatcher() {
  yield* takeLatest(fetchOffer, fetchOffers);
}

function* fetchOffers({ payload }: ReturnType<typeof fetchOffer>) {
  const { couponDetails, initialCouponDetails, orderId } = payload;
  try {
    const { data } = yield* call(OfferApi.fetchOffers, orderId);
    const result = listOffers(data, [couponDetails, initialCouponDetails?.couponDetails]);
    yield* put(fetchOfferSuccess({ result }));
  } catch (error) {
    logError('The offers could not be loaded', error);
    yield* put(fetchOfferFailure(toPageError(error)));
  }
}
