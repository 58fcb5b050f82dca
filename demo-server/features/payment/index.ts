import { demand, requiredText } from '../../http/fields';
import { ApiError, data, json } from '../../http/reply';
import { type ApiRequest } from '../../http/request';
import { get, post, postOnce, v1 } from '../../http/router';
import { type Order } from '../../state/orders';
import { type Feature } from '../feature';

export const payment: Feature = ({ orders, bookings }) => {
  /**
   * Each payment link has only one order, even if the guest starts the payment again. Otherwise the
   * guest could pay twice.
   */
  const begun = new Map<string, { order: Order; attempts: number }>();

  return [
    post(v1('payment/verify'), (request) =>
      data(
        orders.verify({
          gatewayOrderId: requiredText(request, 'gatewayOrderId'),
          gatewayPaymentId: requiredText(request, 'gatewayPaymentId'),
          gatewaySignature: requiredText(request, 'gatewaySignature'),
          tempBookingId: requiredText(request, 'tempBookingId'),
        }),
      ),
    ),

    post('/payment/sync/failure', (request) => {
      // The app must send back the whole order object, not only its ids. So check one of its other
      // fields, too.
      demand(request, 'attempt');
      orders.fail({
        gatewayOrderId: requiredText(request, 'gatewayOrderId'),
        tempBookingId: requiredText(request, 'tempBookingId'),
      });
      return data(null);
    }),

    postOnce(v1('payment/initiate/partial'), (request) => {
      const { booking, link } = bookings.findLink(linkOf(request));
      const known = begun.get(link.link);
      const order =
        known?.order ??
        orders.open(
          link.amount,
          () => {
            bookings.payLink(booking, link);
            return booking.orderNo;
          },
          () => booking.links.includes(link),
        );
      const attempts = (known?.attempts ?? 0) + 1;
      begun.set(link.link, { order, attempts });
      const { gatewayOrderId, tempBookingId } = order;
      return data({ gatewayOrderId, tempBookingId, attempt: attempts });
    }),

    get(v1('checkout/paymentdetail'), (request) => {
      const { traveller } = bookings.findLink(linkOf(request)).booking;
      return data({
        travellerEmail: traveller.email,
        travellerContact: traveller.mobile,
        travellerFirstName: traveller.firstName,
        travellerLastName: traveller.lastName,
      });
    }),

    // The real payment gateway does not know this server's orders, so these two routes replace it.
    get('/demo/gateway/order', ({ query }) => {
      const { amount, status } = orders.find(query.get('order_id') ?? '');
      return json(200, { amount, currency: 'INR', status });
    }),

    post('/demo/gateway/pay', (request) => {
      const paid = orders.charge(requiredText(request, 'order_id'));
      return json(200, {
        razorpay_order_id: paid.gatewayOrderId,
        razorpay_payment_id: paid.gatewayPaymentId,
        razorpay_signature: paid.gatewaySignature,
      });
    }),
  ];
};

function linkOf({ query }: ApiRequest): string {
  const link = query.get('link');
  if (!link) throw new ApiError(400, 'The payment link is missing.');
  return link;
}
