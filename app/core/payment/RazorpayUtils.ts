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
  /** Whether the guest is still where they have begun to pay. */
  isStillThere: () => boolean;
}

/** How long to wait before a verification is sent again that the server did not answer. */
const pausesBetweenVerifications = [1000, 3000];
const LONGEST_VERIFICATION = 15_000;

/** Takes payments through the payment gateway. The full-screen loader is the caller's business. */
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
 * Opens the checkout for an order of the server, has a payment verified and a failed one reported.
 * It never fails: whatever happens is told by the status.
 */
function* openRazorpayModal({
  razorpayOrderId: order,
  isStillThere,
  ...payer
}: Checkout): SagaGenerator<PaymentResult> {
  const options = getPaymentOptions({ orderId: order.gatewayOrderId, ...payer });
  // What cannot be verified afterwards is not to be paid.
  const isComplete = !!order.gatewayOrderId && !!order.tempBookingId;
  const open = isComplete ? yield* call(fetchCheckout) : undefined;
  if (!open || !isStillThere() || !NetworkLayer.isNetworkConnected()) {
    yield* spawn(reportFailure, order);
    return { status: PaymentStatus.FAILURE };
  }
  // A payment link has the same order each time, also for another tab that is at the gateway with it.
  const attempt = `${order.gatewayOrderId} ${Date.now()}`;
  // From here on the money may be taken, also when the app ends before it learns of it.
  const doubt = raiseDoubt({ attempt, text: PAYMENT.UNCONFIRMED });
  // What was said of the last attempt would read like the end of this one.
  Toast.hide();
  const result = yield* call(takePayment, order, () => open(options));
  if (result.status === PaymentStatus.FAILURE) {
    settleDoubts([attempt]);
    return result;
  }
  if (result.status === PaymentStatus.SUCCESS_VERIFIED) settleOrder(order.gatewayOrderId);
  else raiseDoubt(doubt);
  // The guest has paid, or may have: what the app shows of bookings and credits may be wrong now.
  yield* put(bookingChanged());
  return result;
}

/** Gives what opens the gateway, or nothing while it cannot be had. */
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
    // Without a connection the gateway cannot know whether the bank has paid after all.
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

/** The money is taken by now, so a lost connection is no reason to give up at once. */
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
    // Nobody waits for it, and the network layer has logged it.
  }
}

/** Gives the id of the booking that was paid, also when the same payment comes again. */
async function verifyPayment(data: VerifyPaymentRequest) {
  const reply = await NetworkLayer.post({ service: Urls.verifyPayment, data });
  return fit({ data: needed(text) }, reply);
}

/** The server wants the order back as it was handed out. */
function syncFailedPayment(data: GatewayOrder) {
  return NetworkLayer.post({ service: Urls.syncFailedPayment, data });
}

function getRazorpayOrderIdFromPaymentLink(link: string) {
  return NetworkLayer.post<{ data: GatewayOrder }>({
    service: Urls.initializePayment(encodeURIComponent(link)),
    options: idempotencyOptions(),
  });
}

/** Who pays. The gateway asks for what the link does not tell. */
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
