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

/**
 * Returns the booking id if the booking has succeeded. Otherwise returns undefined, and the guest
 * has already seen the reason.
 */
type Step = SagaGenerator<string | undefined>;

function* _initPayment({ payload }: ReturnType<typeof initPayment>) {
  const bookingId = yield* pay(payload);
  const { isPayAtHotel } = payload;
  if (bookingId) yield* put(fetchBookingConfirmationData({ bookingId, isPayAtHotel }));
}

const pay = runToEnd(function* (payment: Payment): Step {
  // Keep the state of this moment, because the guest must pay for what the page shows when they
  // press the button.
  const shown = yield* select((state: RootState) => state);
  const isStillThere = createStillThereCheck();
  const { isPayAtHotel, otp } = payment;
  const needsPassword = isPayAtHotel && !otp && !selectIsOwnPhone(shown);
  // `isSureToPay` asks the guest about an earlier payment that may have succeeded. Skip this
  // question if the guest only requests a password, because that books nothing.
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
      // Add the country code. Otherwise the gateway would treat every number as an Indian number.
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
    // Only the steps before the gateway opens can throw an error, so the guest has not paid.
    logError('_initPayment', error);
    showNotPaid(error);
    yield* replaceLostRooms(error);
    return undefined;
  }
}

/**
 * Stores a notice that the stay is booked, because the app may close before the confirmation opens.
 */
const noteBooking = (attempt: string) =>
  raiseDoubt({ attempt, text: Strings.PAYMENT.BOOKING_NOT_SHOWN });

function* bookAtHotel(shown: RootState, payment: Payment): Step {
  const request = readCheckoutRequest(shown, payment);
  // Store a notice before sending the request. The server may book the stay even if the app closes
  // before the answer comes.
  const attempt = `${Date.now()}-${Math.random()}`;
  const doubt = raiseDoubt({ attempt, text: Strings.PAYMENT.BOOKING_UNCONFIRMED });
  // Remove the last error. Otherwise screen readers would not say the same error again.
  yield* put(updateUiState({ otpError: '' }));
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
      // The app asked for no one-time password, because the guest had signed in with this phone
      // number. But the session may have ended, so ask for a password next time.
      yield* put(updateUiState({ isPhoneDoubted: true }));
    }
    return undefined;
  }
}

/**
 * Closes the password sheet, so that the guest cannot send the same password again. The server
 * would refuse it, and the guest would think that nothing is booked.
 */
function* closeBooking() {
  yield* put(updatePaymentStatus({ isOver: true }));
  yield* put(bookingChanged());
}

/**
 * True if the request was sent, but the server gave no clear answer. Then the stay may be booked.
 */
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
 * Saves the GSTIN of the booking in the guest's account, if the guest has chosen this. Call this
 * function before the confirmation opens. If the session has ended, the failed request opens
 * another page, and the guest would not see the confirmation.
 */
function* keepGstin(shown: RootState) {
  const { haveGSTIN, saveGSTIN, gstId, gstin, gstCompName, gstAdd } = selectTraveller(shown);
  if (!haveGSTIN || !saveGSTIN || gstId || !gstin || !gstCompName || !gstAdd) return;
  if (!selectIsLoggedIn(shown)) return;
  try {
    const draft = { gstin, companyName: gstCompName, address: gstAdd };
    const { data } = yield* callWithTimeout(() => GstInAPI.createGstIn(draft), LONGEST_SIDE_CALL);
    // Store the new id in the form, because the form keeps the GSTIN. Without the id, the next
    // booking would save the GSTIN again.
    if (data) yield* put(gstinSaved({ ...draft, id: data.id }));
  } catch (error) {
    logError('The GSTIN could not be saved', error);
  }
}
