import { ApiResponseError, ServerError, Toast } from '@tarvilo/base';
import { call, put, type SagaGenerator, spawn } from 'typed-redux-saga';
import { PAYMENT } from '#/lib/texts/literals/payment';
import { hideFullScreenLoader, showFullScreenLoader } from '#/state/app/slice';
import { bookingChanged } from '#/state/booking/slice';
import { ApiError } from '../errors/ApiError';
import { rememberPage } from '../navigation/rememberPage';
import { neverCut } from '../sagas';
import { answerOf } from './answerOf';
import { isSureToPay } from './isSureToPay';
import { RazorpayUtils } from './RazorpayUtils';
import { type PaymentResult, PaymentStatus } from './types';

/**
 * Pays an open payment link of a booking, under the full-screen loader, and tells the guest how it
 * ended. Gives nothing when the payment could not begin.
 */
export const payLink = neverCut(function* (
  link: string,
  isStillThere: () => boolean = rememberPage(),
): SagaGenerator<PaymentResult | undefined> {
  if (!(yield* call(isSureToPay))) return undefined;
  yield* put(showFullScreenLoader());
  yield* spawn(RazorpayUtils.fetchCheckout);
  try {
    const { data: razorpayOrderId } = yield* answerOf(() =>
      RazorpayUtils.getRazorpayOrderIdFromPaymentLink(link),
    );
    const { data: payer } = yield* answerOf(() => RazorpayUtils.getPaymentDetails(link));
    const result = yield* call(RazorpayUtils.openRazorpayModal, {
      razorpayOrderId,
      isStillThere,
      email: payer.travellerEmail,
      contact: payer.travellerContact,
      firstName: payer.travellerFirstName,
      lastName: payer.travellerLastName,
    });
    showPaymentResult(result.status);
    return result;
  } catch (error) {
    showNotPaid(error);
    // The booking may have been paid or cancelled elsewhere.
    yield* put(bookingChanged());
    return undefined;
  } finally {
    yield* put(hideFullScreenLoader());
  }
});

const READING = 4000;
let readAt = 0;

/** Of a payment that is not confirmed, the notice on the page tells. */
export function showPaymentResult(status: PaymentStatus) {
  if (status === PaymentStatus.SUCCESS_UNVERIFIED) return;
  readAt = Date.now() + READING;
  if (status === PaymentStatus.FAILURE) Toast.show(PAYMENT.FAILED, true);
  else Toast.show(PAYMENT.DONE);
}

/** A message takes the place of the one before: none is to hide what came of a payment. */
export const untilResultIsRead = () =>
  new Promise((resolve) => setTimeout(resolve, Math.max(0, readAt - Date.now())));

/** The payment could not even begin. A refusal of the server says why. */
export function showNotPaid(error: unknown, otherwise = PAYMENT.FAILED) {
  // The guest was told already, and sent elsewhere.
  if (error instanceof ApiError.CommonApiError) return;
  const isRefusal = error instanceof ApiResponseError && !(error instanceof ServerError);
  Toast.show((isRefusal && error.message) || otherwise, true);
}
