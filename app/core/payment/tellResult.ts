import { ServerError, Toast } from '@tarvilo/base';
import { PAYMENT } from '#/lib/texts/literals/payment';
import { ApiError, messageFor } from '../errors/ApiError';
import { PaymentStatus } from './types';

const READING = 4000;
let readAt = 0;

/**
 * Resolves when the guest has had time to read the result of a payment. Wait for it before showing
 * a toast, which would replace that result.
 */
export const untilResultIsRead = () =>
  new Promise((resolve) => setTimeout(resolve, Math.max(0, readAt - performance.now())));

export function leaveTimeToRead() {
  readAt = performance.now() + READING;
}

/**
 * Shows the result in a toast. If the payment is not confirmed, `PaymentNotice` says so instead.
 */
export function showPaymentResult(status: PaymentStatus) {
  if (status === PaymentStatus.SUCCESS_UNVERIFIED) return;
  leaveTimeToRead();
  if (status === PaymentStatus.FAILURE) Toast.show(PAYMENT.FAILED, true);
  else Toast.show(PAYMENT.DONE);
}

/** Tells the guest that the payment could not start. */
export const showNotPaid = (error: unknown, otherwise = PAYMENT.FAILED) =>
  Toast.show(explainRefusal(error, otherwise), true);

/** Returns the server's message if it has refused the request, or else `otherwise`. */
export function explainRefusal(error: unknown, otherwise: string) {
  // The app has already told the guest or opened another page, so show no message.
  if (error instanceof ApiError.CommonApiError) return '';
  return error instanceof ServerError ? otherwise : messageFor(error, otherwise);
}
