import { ServerError, Toast } from '@tarvilo/base';
import { PAYMENT } from '#/lib/texts/literals/payment';
import { ApiError, messageFor } from '../errors/ApiError';
import { PaymentStatus } from './types';

const READING = 4000;
let readAt = 0;

/** A message takes the place of the one before: none is to hide what came of a payment. */
export const untilResultIsRead = () =>
  new Promise((resolve) => setTimeout(resolve, Math.max(0, readAt - performance.now())));

export function leaveTimeToRead() {
  readAt = performance.now() + READING;
}

/** Of a payment that is not confirmed, the notice on the page tells. */
export function showPaymentResult(status: PaymentStatus) {
  if (status === PaymentStatus.SUCCESS_UNVERIFIED) return;
  leaveTimeToRead();
  if (status === PaymentStatus.FAILURE) Toast.show(PAYMENT.FAILED, true);
  else Toast.show(PAYMENT.DONE);
}

/** The payment could not even begin. */
export const showNotPaid = (error: unknown, otherwise = PAYMENT.FAILED) =>
  Toast.show(explainRefusal(error, otherwise), true);

/** Only a refusal has words of the server's own. */
export function explainRefusal(error: unknown, otherwise: string) {
  // The guest was told already, and sent elsewhere.
  if (error instanceof ApiError.CommonApiError) return '';
  return error instanceof ServerError ? otherwise : messageFor(error, otherwise);
}
