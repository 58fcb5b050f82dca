import { logError, Toast } from '@tarvilo/base';
import {
  all,
  call,
  delay,
  put,
  type SagaGenerator,
  select,
  takeLatest,
  takeLeading,
} from 'typed-redux-saga';
import { ApiError, RazorpayUtils, Strings, Utils } from '#/core/constants';
import { wasNeverSent } from '#/core/errors/ApiError';
import { tellFailure } from '#/core/errors/tellFailure';
import { callWithTimeout } from '#/core/payment/callWithTimeout';
import { createStillThereCheck } from '#/core/payment/createStillThereCheck';
import { raiseDoubt, settleDoubts } from '#/core/payment/doubts';
import { isSureToPay } from '#/core/payment/isSureToPay';
import { explainRefusal, showNotPaid, showPaymentResult } from '#/core/payment/tellResult';
import { type GatewayOrder } from '#/core/payment/types';
import { runToEnd } from '#/core/sagas';
import { fit, needed, text } from '#/lib/api/fit';
import { hideFullScreenLoader, showFullScreenLoader } from '#/state/app/slice';
import { bookingChanged } from '#/state/booking/slice';
import { selectIsLoggedIn } from '#/state/profile/selectors';
import { PpdApi } from '#/state/property/api';
import {
  initPayment,
  pushCheckoutAnalytics,
  updatePaymentStatus,
  updateUiState,
} from '#/state/property/slice';
import { type RootState } from '#/state/store/rootState';
import { gstinSaved } from '#/state/traveller/slice';
import { fetchBookingConfirmationData } from '../../booking-confirmation';
import { GstInAPI } from '../../gst-in';
import { _pushCheckoutAnalytics, reportBookingAtHotel, reportPayment } from './events';
import { fetchOutcome } from './fetchOutcome';
import { isPriceRight, replaceLostRooms } from './priceCheck';
import { type Payment, readCheckoutRequest, readPasswordRequest } from './request';
import { selectIsOwnPhone, selectTraveller } from './selectors';

const LONGEST_SIDE_CALL = 5000;

export function* paymentWatcher() {
  yield* all([
    takeLeading(initPayment, _initPayment),
    takeLatest(pushCheckoutAnalytics, _pushCheckoutAnalytics),
  ]);
}

/** The booking id comes with a stay that is paid or booked. The guest is told everything else. */
type Step = SagaGenerator<string | undefined>;

function* _initPayment({ payload }: ReturnType<typeof initPayment>) {
  const bookingId = yield* pay(payload);
  const { isPayAtHotel } = payload;
  if (bookingId) yield* put(fetchBookingConfirmationData({ bookingId, isPayAtHotel }));
}

const pay = runToEnd(function* (payment: Payment): Step {
  // What is paid or booked is what stood on the page at the press.
  const shown = yield* select((state: RootState) => state);
  const isStillThere = createStillThereCheck();
  const { isPayAtHotel, otp } = payment;
  const needsPassword = isPayAtHotel && !otp && !selectIsOwnPhone(shown);
  // A password books nothing yet.
  if (!needsPassword && !(yield* call(isSureToPay))) return undefined;

  yield* put(showFullScreenLoader({ isPaying: true }));
  try {
    if (needsPassword) {
      yield* sendPassword(shown, payment);
      return undefined;
    }
    if (!(yield* fetchOutcome(isPayAtHotel))) return undefined;
    if (!(yield* isPriceRight(shown, payment, isStillThere))) return undefined;
    const bookingId = isPayAtHotel
      ? yield* bookAtHotel(shown, payment)
      : yield* payNow(shown, payment, isStillThere);
    if (bookingId) yield* keepGstin(shown);
    return bookingId;
  } finally {
    yield* put(hideFullScreenLoader());
  }
});

function* payNow(shown: RootState, payment: Payment, isStillThere: () => boolean): Step {
  try {
    const { firstName, lastName, email, mobile, countryCode } = selectTraveller(shown);
    const request = readCheckoutRequest(shown, payment);
    const { data: razorpayOrderId } = yield* callWithTimeout(() =>
      PpdApi.getRazorPayOrderId<GatewayOrder>(request),
    );
    const { status, bookingId } = yield* call(RazorpayUtils.openRazorpayModal, {
      razorpayOrderId,
      isStillThere,
      email,
      // Without its country the gateway takes it for an Indian number.
      contact: `${Utils.toDialCode(countryCode)}${mobile}`,
      firstName,
      lastName,
    });
    showPaymentResult(status);
    if (!bookingId) return undefined;
    noteBooking(bookingId);
    reportPayment(shown, payment.paymentModeType, bookingId);
    // The window of the gateway is still closing.
    yield* delay(500);
    return bookingId;
  } catch (error) {
    // All that can fail comes before the gateway.
    logError('_initPayment', error);
    showNotPaid(error);
    yield* replaceLostRooms(error);
    return undefined;
  }
}

/** If the guest closes the app before the confirmation shows, they still read that the stay is booked. */
const noteBooking = (attempt: string) =>
  raiseDoubt({ attempt, text: Strings.PAYMENT.BOOKING_NOT_SHOWN });

function* bookAtHotel(shown: RootState, payment: Payment): Step {
  const request = readCheckoutRequest(shown, payment);
  // From here on the stay may be booked, also when the app ends before it learns of it.
  const attempt = `${Date.now()}-${Math.random()}`;
  const doubt = raiseDoubt({ attempt, text: Strings.PAYMENT.BOOKING_UNCONFIRMED });
  try {
    const reply = yield* callWithTimeout(() => PpdApi.getRazorPayOrderId(request));
    const { bookingId } = fit({ data: { bookingId: needed(text) } }, reply).data;
    noteBooking(bookingId);
    settleDoubts([attempt]);
    yield* call(closeBooking);
    reportBookingAtHotel(shown, bookingId);
    return bookingId;
  } catch (error) {
    logError('_initPayment', error);
    if (mayBeBooked(error)) {
      raiseDoubt(doubt);
      yield* call(closeBooking);
      return undefined;
    }
    settleDoubts([attempt]);
    const message = explainRefusal(error, Strings.PAYMENT.NOT_BOOKED);
    if (yield* replaceLostRooms(error)) {
      Toast.show(message, true);
    } else if (payment.otp) {
      yield* put(updateUiState({ otpError: message }));
    } else {
      Toast.show(message, true);
      // The session that has proved the phone may have ended unnoticed.
      yield* put(updateUiState({ isPhoneDoubted: true }));
    }
    return undefined;
  }
}

/** A second booking with the same password would be refused, and read as if there were none. */
function* closeBooking() {
  yield* put(updatePaymentStatus({ isOver: true }));
  yield* put(bookingChanged());
}

/** Only the server's refusal is certain: what was sent may have arrived, also without an answer. */
const mayBeBooked = (error: unknown) =>
  error instanceof ApiError.ServerError && !wasNeverSent(error);

function* sendPassword(shown: RootState, payment: Payment) {
  // Nothing that was said before is about the next password.
  Toast.hide();
  yield* put(updateUiState({ otpError: '', payment: {} }));
  try {
    const request = readPasswordRequest(shown, payment);
    const { message } = yield* callWithTimeout(() => PpdApi.payAtHotel(request));
    yield* put(updatePaymentStatus({ otpMessage: message || 'opt sent successfully' }));
  } catch (error) {
    logError('_initPayment', error);
    tellFailure(error, 'Something went wrong');
  }
}

/**
 * The GSTIN of this booking, if the guest has asked to find it again next time. The confirmation waits
 * for it: where it is refused because the session has ended, that leads the guest to another page.
 */
function* keepGstin(shown: RootState) {
  const { haveGSTIN, saveGSTIN, gstId, gstin, gstCompName, gstAdd } = selectTraveller(shown);
  if (!haveGSTIN || !saveGSTIN || gstId || !gstin || !gstCompName || !gstAdd) return;
  // Whose session has ended meanwhile has no account to keep it in.
  if (!selectIsLoggedIn(shown)) return;
  try {
    const draft = { gstin, companyName: gstCompName, address: gstAdd };
    const { data } = yield* callWithTimeout(() => GstInAPI.createGstIn(draft), LONGEST_SIDE_CALL);
    // The next booking finds it in the form, and is not to save it again.
    if (data) yield* put(gstinSaved({ ...draft, id: data.id }));
  } catch (error) {
    logError('The GSTIN could not be saved', error);
  }
}
