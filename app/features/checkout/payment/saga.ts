import { logError, Toast } from '@tarvilo/base';
import {
  all,
  call,
  delay,
  put,
  type SagaGenerator,
  select,
  spawn,
  takeLatest,
  takeLeading,
} from 'typed-redux-saga';
import { ApiError, RazorpayUtils, Strings, Utils } from '#/core/constants';
import { messageFor } from '#/core/errors/ApiError';
import { tellFailure } from '#/core/errors/tellFailure';
import { answerOf } from '#/core/payment/answerOf';
import { raiseDoubt, settleDoubts } from '#/core/payment/doubts';
import { showNotPaid, showPaymentResult } from '#/core/payment/payLink';
import { type GatewayOrder } from '#/core/payment/types';
import { neverCut } from '#/core/sagas';
import { hideFullScreenLoader, showFullScreenLoader } from '#/state/app/slice';
import { bookingChanged } from '#/state/booking/slice';
import { PpdApi } from '#/state/property/api';
import {
  initPayment,
  pushCheckoutAnalytics,
  updatePaymentStatus,
  updateUiState,
} from '#/state/property/slice';
import { gstinSaved } from '#/state/traveller/slice';
import { fetchBookingConfirmationData } from '../../booking-confirmation';
import { GstInAPI } from '../../gst-in';
import { _pushCheckoutAnalytics, reportBookingAtHotel, reportPayment } from './events';
import { fetchOutcome } from './fetchOutcome';
import { isPriceRight } from './priceCheck';
import { type Payment, readCheckoutRequest, readPasswordRequest } from './request';
import { selectIsOwnPhone, selectTraveller } from './selectors';

const { CommonApiError, ServerError, ServerErrorType } = ApiError;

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

const pay = neverCut(function* (payment: Payment): Step {
  const { isPayAtHotel, otp } = payment;
  const needsPassword = isPayAtHotel && !otp && !(yield* select(selectIsOwnPhone));
  const step = needsPassword ? sendPassword : isPayAtHotel ? bookAtHotel : payNow;

  yield* put(showFullScreenLoader());
  if (!isPayAtHotel) yield* spawn(RazorpayUtils.fetchCheckout);
  const isReady =
    needsPassword || ((yield* isPriceRight(payment)) && (yield* call(fetchOutcome, payment)));
  const bookingId = isReady ? yield* call(step, payment) : undefined;
  if (bookingId) yield* spawn(keepGstin);
  yield* put(hideFullScreenLoader());
  return bookingId;
});

function* payNow(payment: Payment): Step {
  const before = yield* select();
  try {
    const { firstName, lastName, email, mobile, countryCode } = yield* select(selectTraveller);
    const request = yield* readCheckoutRequest(payment);
    const { data: razorpayOrderId } = yield* answerOf(() =>
      PpdApi.getRazorPayOrderId<GatewayOrder>(request),
    );
    const { status, bookingId } = yield* call(RazorpayUtils.openRazorpayModal, {
      razorpayOrderId,
      email,
      // Without its country the gateway takes it for an Indian number.
      contact: `${Utils.toDialCode(countryCode)}${mobile}`,
      firstName,
      lastName,
    });
    showPaymentResult(status);
    if (!bookingId) return undefined;
    reportPayment(before, payment.paymentModeType, bookingId);
    // The window of the gateway is still closing.
    yield* delay(500);
    return bookingId;
  } catch (error) {
    // All that can fail comes before the gateway.
    logError('_initPayment', error);
    showNotPaid(error);
    yield* put(updatePaymentStatus({}));
    return undefined;
  }
}

function* bookAtHotel(payment: Payment): Step {
  const before = yield* select();
  const request = yield* readCheckoutRequest(payment);
  // From here on the stay may be booked, also when the app ends before it learns of it.
  const attempt = `${Date.now()}-${Math.random()}`;
  const doubt = raiseDoubt({ attempt, text: Strings.PAYMENT.BOOKING_UNCONFIRMED });
  try {
    const { data } = yield* answerOf(() =>
      PpdApi.getRazorPayOrderId<{ bookingId?: string } | null>(request),
    );
    if (!data?.bookingId) throw new ServerError();
    settleDoubts([attempt]);
    yield* call(closeBooking);
    reportBookingAtHotel(before, data.bookingId);
    return data.bookingId;
  } catch (error) {
    logError('_initPayment', error);
    if (mayBeBooked(error)) {
      raiseDoubt(doubt);
      yield* call(closeBooking);
      return undefined;
    }
    settleDoubts([attempt]);
    const message = explainRefusal(error);
    if (payment.otp) yield* put(updateUiState({ otpError: message }));
    else if (message) Toast.show(message, true);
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
  error instanceof ServerError && error.data?.type !== ServerErrorType.NO_INTERNET;

function explainRefusal(error: unknown) {
  // The guest was told already, and sent elsewhere.
  if (error instanceof CommonApiError) return '';
  const isAnswered = !(error instanceof ServerError);
  return isAnswered ? messageFor(error, Strings.PAYMENT.NOT_BOOKED) : Strings.PAYMENT.NOT_BOOKED;
}

function* sendPassword(payment: Payment): Step {
  try {
    const request = yield* readPasswordRequest(payment);
    const { message } = yield* answerOf(() => PpdApi.payAtHotel(request));
    yield* put(updatePaymentStatus({ otpMessage: message || 'opt sent successfully' }));
  } catch (error) {
    logError('_initPayment', error);
    tellFailure(error, 'Something went wrong');
    yield* put(updatePaymentStatus({}));
  }
  return undefined;
}

/** The GSTIN of this booking, if the guest has asked to find it again next time. */
function* keepGstin() {
  const { haveGSTIN, saveGSTIN, gstId, gstin, gstCompName, gstAdd } =
    yield* select(selectTraveller);
  if (!haveGSTIN || !saveGSTIN || gstId || !gstin || !gstCompName || !gstAdd) return;
  try {
    const draft = { gstin, companyName: gstCompName, address: gstAdd };
    const { data } = yield* call(GstInAPI.createGstIn, draft);
    // The next booking finds it in the form, and is not to save it again.
    if (data) yield* put(gstinSaved({ ...draft, id: data.id }));
  } catch (error) {
    logError('The GSTIN could not be saved', error);
  }
}
