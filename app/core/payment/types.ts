export enum PaymentStatus {
  SUCCESS_VERIFIED,
  /** The money may have been taken, but nobody has confirmed it yet. */
  SUCCESS_UNVERIFIED,
  FAILURE,
}

/**
 * An order that the server has opened at the payment gateway. To report a failed payment, send the
 * whole object unchanged: the server needs all of its fields.
 */
export interface GatewayOrder {
  gatewayOrderId: string;
  tempBookingId: string;
  [field: string]: unknown;
}

/** The options contain no amount, because the amount is part of the order. */
export interface PaymentOptions {
  currency: string;
  key?: string;
  name: string;
  retry: { enabled: boolean; max_count: number };
  order_id: string;
  prefill: { email: string; contact: string; name: string };
  theme: { color: string };
}

/** The gateway's confirmation that it has taken the money. */
export interface GatewayReply {
  razorpay_order_id: string;
  razorpay_payment_id: string;
  razorpay_signature: string;
}

/**
 * Rejects if the payment was declined or the guest closed the gateway. Resolves to undefined if the
 * gateway disappeared without reporting a result.
 */
export type OpenGateway = (options: PaymentOptions) => Promise<GatewayReply | undefined>;

/** Rejects if the gateway cannot be loaded. Then nothing can be paid. */
export type LoadGateway = () => Promise<OpenGateway>;

export interface VerifyPaymentRequest {
  gatewayOrderId: string;
  gatewayPaymentId: string;
  gatewaySignature: string;
  tempBookingId: string;
}

export interface PaymentResult {
  status: PaymentStatus;
  /** Only set if the payment is verified. */
  bookingId?: string;
}
