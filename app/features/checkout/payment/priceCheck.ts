import { logError, Toast } from '@tarvilo/base';
import { put, select } from 'typed-redux-saga';
import { Strings, Utils } from '#/core/constants';
import { isRoomGone } from '#/core/errors/ApiError';
import { callWithTimeout } from '#/core/payment/callWithTimeout';
import { showNotPaid } from '#/core/payment/tellResult';
import { PpdApi } from '#/state/property/api';
import { readPriceRequest } from '#/state/property/priceRequest';
import {
  getAvailabilitySuccess,
  updatePaymentStatus,
  updateStateDetails,
} from '#/state/property/slice';
import { type RootState } from '#/state/store/rootState';
import { type Payment } from './request';

const { NOT_BOOKED, PRICE_CHANGED, SOLD_OUT } = Strings.PAYMENT;

/**
 * Returns what the guest agrees to when they pay: the dates, the amount due now, the total, and the
 * rooms with their refund terms.
 */
function readTerms({ pdpReducer }: RootState, { paymentModeId, paymentModeType }: Payment) {
  const { checkIn, checkOut, grandTotal, paymentMode = [], roomTypeMeta = {} } = pdpReducer.data;
  const mode = paymentMode.find(({ id, type }) => id === paymentModeId && type === paymentModeType);
  const rooms = Utils.processRooms(roomTypeMeta).map(({ roomTypeId, ratePlan, isRefundable }) =>
    [roomTypeId, ratePlan, isRefundable].join(),
  );
  return JSON.stringify([checkIn, checkOut, mode?.amount, grandTotal, [...new Set(rooms)].sort()]);
}

/**
 * Requests the price again before the payment. Returns false if the price differs from the price on
 * the page. For example, the guest loses the member prices when the session ends.
 */
export function* isPriceRight(shown: RootState, payment: Payment, isStillThere: () => boolean) {
  try {
    const { data: price } = yield* callWithTimeout(() =>
      PpdApi.patchCheckoutDetail(readPriceRequest(shown)),
    );
    if (!isStillThere()) {
      Toast.show(NOT_BOOKED, true);
    } else if (price.soldOut || price.available === false) {
      Toast.show(SOLD_OUT, true);
      yield* offerWhatIsLeft();
    } else {
      yield* put(getAvailabilitySuccess(price));
      const now = yield* select((state: RootState) => state);
      if (readTerms(now, payment) === readTerms(shown, payment)) return true;
      yield* put(updatePaymentStatus({ isOver: true }));
      Toast.show(PRICE_CHANGED, true);
    }
  } catch (error) {
    logError('The price could not be checked', error);
    showNotPaid(error, NOT_BOOKED);
    yield* replaceLostRooms(error);
  }
  return false;
}

/**
 * If other guests have booked the chosen rooms, offers the rooms that are left. Otherwise the
 * server would refuse every new attempt.
 */
export function* replaceLostRooms(error: unknown) {
  const areLost = isRoomGone(error);
  if (areLost) yield* offerWhatIsLeft();
  return areLost;
}

function* offerWhatIsLeft() {
  yield* put(updatePaymentStatus({ isOver: true }));
  yield* put(updateStateDetails({ reason: SOLD_OUT }));
}
