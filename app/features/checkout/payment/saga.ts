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

/** Returns the booking id if the stay is paid or booked. Otherwise the guest has seen why not. */
type Step = SagaGenerator<string | undefined>;

function* _initPayment({ payload }: ReturnType<typeof initPayment>) {
  const bookingId = yield* pay(payload);
  const { isPayAtHotel } = payload;
  if (bookingId) yield* put(fetchBookingConfirmationData({ bookingId, isPayAtHotel }));
}

const pay = runToEnd(function* (payment: Payment): Step {
  // Pay for what the page showed when the guest pressed the button.
  const shown = yield* select((state: RootState) => state);
  const isStillThere = createStillThereCheck();
  const { isPayAtHotel, otp } = payment;
  const needsPassword = isPayAtHotel && !otp && !selectIsOwnPhone(shown);
  // Requesting a password books nothing yet, so don't ask about earlier payments.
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
      // Without a country code, the gateway takes this for an Indian number.
      contact: `${Utils.toDialCode(countryCode)}${mobile}`,
      firstName,
      lastName,
    });
    showPaymentResult(status);
    if (!bookingId) return undefined;
    noteBooking(bookingId);
    reportPayment(shown, payment.paymentModeType, bookingId);
    // Wait until the window of the gateway has closed.
    yield* delay(500);
    return bookingId;
  } catch (error) {
    // Only the steps before the gateway throw, so nothing has been paid.
    logError('_initPayment', error);
    showNotPaid(error);
    yield* replaceLostRooms(error);
    return undefined;
  }
}

/** Keeps a notice of the booking, in case the app closes before the confirmation opens. */
const noteBooking = (attempt: string) =>
  raiseDoubt({ attempt, text: Strings.PAYMENT.BOOKING_NOT_SHOWN });

function* bookAtHotel(shown: RootState, payment: Payment): Step {
  const request = readCheckoutRequest(shown, payment);
  // From here on the stay may be booked, even if the app closes before the answer comes.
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
      // The phone number was confirmed by signing in, but that session may have ended unnoticed.
      yield* put(updateUiState({ isPhoneDoubted: true }));
    }
    return undefined;
  }
}

/**
 * Closes the password sheet. A second booking with the same password would be refused, and the
 * guest would think that nothing is booked.
 */
function* closeBooking() {
  yield* put(updatePaymentStatus({ isOver: true }));
  yield* put(bookingChanged());
}

/** Without a clear answer, the stay may be booked, unless the request was never sent. */
const mayBeBooked = (error: unknown) =>
  error instanceof ApiError.ServerError && !wasNeverSent(error);

function* sendPassword(shown: RootState, payment: Payment) {
  // Hide older messages, so that the guest does not take them for the result of this request.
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
 * Saves the booking's GSTIN in the guest's account, if they want that. Finish this before opening
 * the confirmation: if the session has ended, the failed request opens another page.
 */
function* keepGstin(shown: RootState) {
  const { haveGSTIN, saveGSTIN, gstId, gstin, gstCompName, gstAdd } = selectTraveller(shown);
  if (!haveGSTIN || !saveGSTIN || gstId || !gstin || !gstCompName || !gstAdd) return;
  // Without a session there is no account to save it in.
  if (!selectIsLoggedIn(shown)) return;
  try {
    const draft = { gstin, companyName: gstCompName, address: gstAdd };
    const { data } = yield* callWithTimeout(() => GstInAPI.createGstIn(draft), LONGEST_SIDE_CALL);
    // The GSTIN stays in the form, and the next booking must not save it again.
    if (data) yield* put(gstinSaved({ ...draft, id: data.id }));
  } catch (error) {
    logError('The GSTIN could not be saved', error);
  }
}
