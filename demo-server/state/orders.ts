import { createHmac, randomBytes, timingSafeEqual } from 'node:crypto';
import { ApiError } from '../http/reply';

export type Order = {
  gatewayOrderId: string;
  tempBookingId: string;
  amount: number;
  status: 'open' | 'failed' | 'paid';
  /** Set once the money has been taken. */
  payment?: { id: string; bookingId: string };
  /** What the money is for: runs once and names the booking. */
  complete: () => string;
  /** False once the money is no longer due, or would no longer suffice. */
  isWanted: () => boolean;
};

export type Payment = Pick<Order, 'gatewayOrderId' | 'tempBookingId'> & {
  gatewayPaymentId: string;
  gatewaySignature: string;
};

export type Orders = ReturnType<typeof createOrders>;

/** Everything that was handed to the payment gateway. */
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
     * The gateway's side: takes the money, once however often it is asked. It tells the server itself,
     * so that nothing is lost when the app cannot: the guest then finds the booking in the list.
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

    /** Names the booking that was paid; a payment that comes twice names the same one. */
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
