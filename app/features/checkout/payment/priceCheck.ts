import { logError, Toast } from '@tarvilo/base';
import { put, select } from 'typed-redux-saga';
import { Strings } from '#/core/constants';
import { answerOf } from '#/core/payment/answerOf';
import { showNotPaid } from '#/core/payment/payLink';
import { PpdApi } from '#/state/property/api';
import { readPriceRequest } from '#/state/property/priceRequest';
import { selectPdpData } from '#/state/property/selectors';
import { getAvailabilitySuccess, updatePaymentStatus } from '#/state/property/slice';
import { type PropertyPrice } from '#/state/property/types';
import { type Payment } from './request';

const { NOT_BOOKED, PRICE_CHANGED } = Strings.PAYMENT;

/**
 * Nobody pays another sum than the page shows. A session that has ended, for one, has taken the prices
 * of members along, and the app hears of it late.
 */
export function* isPriceRight({ paymentModeId, paymentModeType }: Payment) {
  const amountOf = ({ paymentMode }: PropertyPrice) =>
    paymentMode?.find(({ id, type }) => id === paymentModeId && type === paymentModeType)?.amount;
  try {
    const request = yield* select(readPriceRequest);
    const { data: price } = yield* answerOf(() => PpdApi.patchCheckoutDetail(request));
    const { data: shown } = yield* select(selectPdpData);
    if (amountOf(price) === amountOf(shown)) return true;
    yield* put(getAvailabilitySuccess(price));
    yield* put(updatePaymentStatus({ isOver: true }));
    Toast.show(PRICE_CHANGED, true);
  } catch (error) {
    logError('The price could not be checked', error);
    showNotPaid(error, NOT_BOOKED);
  }
  return false;
}
