import { AppInfoLayer, logError, NetworkLayer, ServerError, Toast } from '@tarvilo/base';
import { call, delay, put, type SagaGenerator, spawn } from 'typed-redux-saga';
import { fit, needed, text } from '#/lib/api/fit';
import { idempotencyOptions } from '#/lib/api/idempotencyOptions';
import { Urls } from '#/lib/api/urls';
import { PAYMENT } from '#/lib/texts/literals/payment';
import { Strings } from '#/lib/texts/strings';
import { Color } from '#/lib/theme/color';
import { joinNames } from '#/lib/utils/names';
import { bookingChanged } from '#/state/booking/slice';
import { callWithTimeout } from './callWithTimeout';
import { raiseDoubt, settleDoubts, settleOrder } from './doubts';
import {
  type GatewayOrder,
  type GatewayReply,
  type PaymentOptions,
  type PaymentResult,
  PaymentStatus,
  type VerifyPaymentRequest,
} from './types';

interface Payer {
  email: string;
  contact: string;
  firstName: string;
  lastName: string;
}

interface Checkout extends Payer {
  razorpayOrderId: GatewayOrder;
  /** Whether the guest is still on the page where they started to pay. */
  isStillThere: () => boolean;
}

/**
 * If the server does not answer a verification, the app sends it again after these pauses, in
 * milliseconds.
 */
const pausesBetweenVerifications = [1000, 3000];
const LONGEST_VERIFICATION = 15_000;

/** Takes payments through the payment gateway. Callers show and hide the full-screen loader. */
export const RazorpayUtils = {
  PaymentStatus,
  fetchCheckout,
  getPaymentOptions,
  openRazorpayModal,
  verifyPayment,
  syncFailedPayment,
  getRazorpayOrderIdFromPaymentLink,
  getPaymentDetails,
};

function getPaymentOptions({
  orderId,
  email,
  contact,
  firstName,
  lastName,
}: Payer & { orderId: string }): PaymentOptions {
  return {
    currency: 'INR',
    key: AppInfoLayer.getRazorPayToken(),
    name: Strings.tarvilo,
    retry: { enabled: true, max_count: 4 },
    order_id: orderId,
    prefill: { email, contact, name: joinNames(firstName, lastName) },
    theme: { color: Color.DARK_SLATE_BLUE },
  };
}

/**
 * Opens the gateway for an order, then verifies the payment or reports its failure. Never throws:
 * the result is in `status`.
 */
function* openRazorpayModal({
  razorpayOrderId: order,
  isStillThere,
  ...payer
}: Checkout): SagaGenerator<PaymentResult> {
  const options = getPaymentOptions({ orderId: order.gatewayOrderId, ...payer });
  // Without both ids a payment could not be verified afterwards, so do not open the gateway.
  const isComplete = !!order.gatewayOrderId && !!order.tempBookingId;
  const open = isComplete ? yield* call(fetchCheckout) : undefined;
  if (!open || !isStillThere() || !NetworkLayer.isNetworkConnected()) {
    yield* spawn(reportFailure, order);
    return { status: PaymentStatus.FAILURE };
  }
  // All attempts to pay a payment link have the same order id, even in different tabs. Add the
  // time, so that the app can distinguish the attempts.
  const attempt = `${order.gatewayOrderId} ${Date.now()}`;
  // From here on the money may be taken, even if the app is closed before it gets the result.
  const doubt = raiseDoubt({ attempt, text: PAYMENT.UNCONFIRMED });
  // Hide the message about the last attempt. Otherwise the guest would think that it belongs to
  // this attempt.
  Toast.hide();
  const result = yield* call(takePayment, order, () => open(options));
  if (result.status === PaymentStatus.FAILURE) {
    settleDoubts([attempt]);
    return result;
  }
  if (result.status === PaymentStatus.SUCCESS_VERIFIED) settleOrder(order.gatewayOrderId);
  else raiseDoubt(doubt);
  // The guest has paid, or may have, so the bookings and credits on other pages may be out of date.
  yield* put(bookingChanged());
  return result;
}

/** Returns the function that opens the gateway, or undefined if the gateway cannot be loaded. */
async function fetchCheckout() {
  try {
    const { loadCheckout } = await import('./loadCheckout');
    return await loadCheckout();
  } catch (error) {
    logError('The payment gateway cannot be opened', error);
    return undefined;
  }
}

function* takePayment(
  order: GatewayOrder,
  open: () => Promise<GatewayReply | undefined>,
): SagaGenerator<PaymentResult> {
  let reply;
  try {
    reply = yield* call(open);
  } catch {
    // If the phone is offline, the bank may have taken the money, even if the gateway reports a
    // failure.
    if (!NetworkLayer.isNetworkConnected()) return { status: PaymentStatus.SUCCESS_UNVERIFIED };
    yield* spawn(reportFailure, order);
    return { status: PaymentStatus.FAILURE };
  }
  if (!reply?.razorpay_payment_id) return { status: PaymentStatus.SUCCESS_UNVERIFIED };
  return yield* verify({
    gatewayOrderId: reply.razorpay_order_id,
    gatewayPaymentId: reply.razorpay_payment_id,
    gatewaySignature: reply.razorpay_signature,
    tempBookingId: order.tempBookingId,
  });
}

/** Sends the verification again if the connection is lost, because the money has been taken. */
function* verify(payment: VerifyPaymentRequest): SagaGenerator<PaymentResult> {
  for (let attempt = 0; ; attempt += 1) {
    try {
      const { data: bookingId } = yield* callWithTimeout(
        () => verifyPayment(payment),
        LONGEST_VERIFICATION,
      );
      return { status: PaymentStatus.SUCCESS_VERIFIED, bookingId };
    } catch (error) {
      const pause = pausesBetweenVerifications[attempt];
      if (error instanceof ServerError && pause !== undefined) {
        yield* delay(pause);
        continue;
      }
      logError('error while verifying the transaction - ', error);
      return { status: PaymentStatus.SUCCESS_UNVERIFIED };
    }
  }
}

function* reportFailure(order: GatewayOrder) {
  try {
    yield* call(syncFailedPayment, order);
  } catch {
    // Nothing depends on this report, and the network layer has logged the error.
  }
}

/** Returns the id of the paid booking, even if this payment was verified before. */
async function verifyPayment(data: VerifyPaymentRequest) {
  const reply = await NetworkLayer.post({ service: Urls.verifyPayment, data });
  return fit({ data: needed(text) }, reply);
}

/** Sends the whole order object unchanged: the server needs all of its fields. */
function syncFailedPayment(data: GatewayOrder) {
  return NetworkLayer.post({ service: Urls.syncFailedPayment, data });
}

function getRazorpayOrderIdFromPaymentLink(link: string) {
  return NetworkLayer.post<{ data: GatewayOrder }>({
    service: Urls.initializePayment(encodeURIComponent(link)),
    options: idempotencyOptions(),
  });
}

/** The payer. The gateway asks the guest for missing details. */
const linkDetails = {
  travellerEmail: text,
  travellerContact: text,
  travellerFirstName: text,
  travellerLastName: text,
};

async function getPaymentDetails(link: string) {
  const service = Urls.paymentDetails(encodeURIComponent(link));
  return fit({ data: linkDetails }, await NetworkLayer.get({ service }));
}
