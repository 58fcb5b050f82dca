import { createHmac, randomBytes, timingSafeEqual } from 'node:crypto';
import { ApiError } from '../http/reply';

export type Order = {
  gatewayOrderId: string;
  tempBookingId: string;
  amount: number;
  status: 'open' | 'failed' | 'paid';
  /** Undefined until the gateway has taken the money. */
  payment?: { id: string; bookingId: string };
  /**
   * Makes the booking or marks it as paid, and returns its id. This function is called only once.
   */
  complete: () => string;
  /**
   * False if the gateway must not take the money any more, for example because the rooms have been
   * taken or the credits have been spent.
   */
  isWanted: () => boolean;
};

export type Payment = Pick<Order, 'gatewayOrderId' | 'tempBookingId'> & {
  gatewayPaymentId: string;
  gatewaySignature: string;
};

export type Orders = ReturnType<typeof createOrders>;

export function createOrders(gatewaySecret: string) {
  const orders = new Map<string, Order>();

  const find = (gatewayOrderId: string): Order => {
    const order = orders.get(gatewayOrderId);
    if (!order) throw new ApiError(404, 'There is no such order.');
    return order;
  };
  const sign = (gatewayOrderId: string, gatewayPaymentId: string) =>
    createHmac('sha256', gatewaySecret)
      .update(`${gatewayOrderId}|${gatewayPaymentId}`)
      .digest('hex');

  return {
    find,

    open(amount: number, complete: () => string, isWanted = () => true): Order {
      const order: Order = {
        gatewayOrderId: `order_${randomBytes(7).toString('hex')}`,
        tempBookingId: `tmp-${randomBytes(4).toString('hex')}`,
        amount,
        status: 'open',
        complete,
        isWanted,
      };
      orders.set(order.gatewayOrderId, order);
      return order;
    },

    /**
     * Does what the payment gateway does: takes the money, but only once per order. It also
     * completes the order, so that the guest finds the booking even if the app was closed during
     * the payment.
     */
    charge(gatewayOrderId: string): Omit<Payment, 'tempBookingId'> {
      const order = find(gatewayOrderId);
      if (order.status !== 'paid' && !order.isWanted()) {
        throw new ApiError(400, 'This order is no longer valid. Please start again.');
      }
      order.payment ??= {
        id: `pay_${randomBytes(7).toString('hex')}`,
        bookingId: order.complete(),
      };
      order.status = 'paid';
      return {
        gatewayOrderId,
        gatewayPaymentId: order.payment.id,
        gatewaySignature: sign(gatewayOrderId, order.payment.id),
      };
    },

    /**
     * Checks a payment, and returns the id of its booking. If the app verifies a payment twice, it
     * gets the same id.
     */
    verify({ gatewayOrderId, tempBookingId, gatewayPaymentId, gatewaySignature }: Payment): string {
      const { payment, tempBookingId: expectedId } = find(gatewayOrderId);
      if (
        expectedId !== tempBookingId ||
        payment?.id !== gatewayPaymentId ||
        !isSame(gatewaySignature, sign(gatewayOrderId, gatewayPaymentId))
      ) {
        throw new ApiError(400, 'This payment could not be confirmed.');
      }
      return payment.bookingId;
    },

    fail({ gatewayOrderId, tempBookingId }: Pick<Order, 'gatewayOrderId' | 'tempBookingId'>) {
      const order = find(gatewayOrderId);
      if (order.tempBookingId !== tempBookingId) throw new ApiError(404, 'There is no such order.');
      if (order.status === 'open') order.status = 'failed';
    },
  };
}

function isSame(one: string, other: string): boolean {
  const [first, second] = [Buffer.from(one), Buffer.from(other)];
  return first.length === second.length && timingSafeEqual(first, second);
}
