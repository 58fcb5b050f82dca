/** How a checkout ended. */
export enum PaymentStatus {
  SUCCESS_VERIFIED,
  /** The money may have been taken, but nobody has confirmed it yet. */
  SUCCESS_UNVERIFIED,
  FAILURE,
}

/** What the server opened with the payment gateway. It wants a failed order back as it was. */
export interface GatewayOrder {
  gatewayOrderId: string;
  tempBookingId: string;
  [field: string]: unknown;
}

/** The order holds the amount. */
export interface PaymentOptions {
  currency: string;
  key?: string;
  name: string;
  retry: { enabled: boolean; max_count: number };
  order_id: string;
  prefill: { email: string; contact: string; name: string };
  theme: { color: string };
}

/** The gateway's word that it has taken the money. */
export interface GatewayReply {
  razorpay_order_id: string;
  razorpay_payment_id: string;
  razorpay_signature: string;
}

/**
 * Fails when the payment was declined or the guest has closed the checkout. Gives nothing when the
 * checkout is gone without a word.
 */
export type OpenGateway = (options: PaymentOptions) => Promise<GatewayReply | undefined>;

/** Fails when there is nothing to be opened, and so nothing to be paid. */
export type LoadGateway = () => Promise<OpenGateway>;

export interface VerifyPaymentRequest {
  gatewayOrderId: string;
  gatewayPaymentId: string;
  gatewaySignature: string;
  tempBookingId: string;
}

export interface PaymentResult {
  status: PaymentStatus;
  /** Comes with a verified payment alone. */
  bookingId?: string;
}
