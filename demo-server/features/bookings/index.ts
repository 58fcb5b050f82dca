import { pageOf } from '../../http/fields';
import { ApiError, data, json, page } from '../../http/reply';
import { type ApiRequest } from '../../http/request';
import { get, mapi, v1 } from '../../http/router';
import { bookingRecord } from '../../records/booking';
import { type Booking } from '../../state/bookings';
import { findHotel } from '../../world';
import { type Feature } from '../feature';

export const bookings: Feature = ({ sessions, bookings: ledger }) => {
  const record = (request: ApiRequest, booking: Booking) =>
    data(bookingRecord(request, booking, ledger.isOver(booking)));
  const orderNo = ({ query }: ApiRequest, name = 'bookingId') => query.get(name) ?? '';
  const withoutSession = (request: ApiRequest) => record(request, ledger.find(orderNo(request)));

  return [
    get(mapi('user/bookings'), (request) => {
      const guest = sessions.require(request);
      const wantsPast = request.query.get('tab') === 'past';
      const isPast = (booking: Booking) => booking.isCancelled || ledger.isOver(booking);
      const all = ledger.of(guest).filter((booking) => isPast(booking) === wantsPast);
      if (wantsPast) all.reverse();
      return data({
        bookings: pageOf(request, all).map((booking) =>
          bookingRecord(request, booking, ledger.isOver(booking)),
        ),
      });
    }),

    get(v1('user/booking/details'), (request) =>
      record(request, ledger.findOwn(sessions.require(request), orderNo(request))),
    ),
    // These requests need no session, because guests without an account need the answers right
    // after booking.
    get(v1('user/booking/details/guest'), withoutSession),
    get(v1('user/booking/confirmation'), withoutSession),

    get(v1('whatsapp/traveller/opt/status'), (request) => {
      ledger.find(orderNo(request));
      return data({ optInStatus: false, optOutStatus: false });
    }),

    get(mapi('user/cancelBooking'), (request) => {
      const booking = ledger.findOwn(sessions.require(request), orderNo(request, 'orderNo'));
      if (!request.query.get('cancelReason')) throw new ApiError(400, 'Please choose a reason.');
      if (booking.cancellation === 'fails') throw new ApiError(500, 'The hotel does not answer.');
      const isPossible =
        booking.cancellation === undefined && !booking.isCancelled && !ledger.isOver(booking);
      if (isPossible) ledger.cancel(booking);
      return json(200, { success: isPossible, data: null });
    }),

    get('/demo/place/:hotel', ({ params }) => {
      const hotel = findHotel(Number(params['hotel']));
      if (!hotel) throw new ApiError(404, 'There is no such hotel.');
      const { latitude, longitude } = hotel.position;
      return page(
        hotel.name,
        `<p>${hotel.street}, ${hotel.city.name}</p><p>${latitude}, ${longitude}</p>`,
      );
    }),
  ];
};
