/*
 * Chooses the trips for the home page, gives each trip its buttons and serves most of the
 * addresses that these buttons call. A button carries the order number in its endpoint, and the
 * routes use it to find the booking again. So the paths in the buttons and in `tripActions` must
 * change together. The buttons leave out the leading slash that the routes have.
 */
import { ApiError, data } from '../../http/reply';
import { type ApiRequest } from '../../http/request';
import { get, type Route } from '../../http/router';
import { paymentText } from '../../records/booking';
import { type DemoState } from '../../state';
import { type Booking } from '../../state/bookings';
import { dayText, helpline } from '../../world';
import { type Guest } from '../../world/people';

/**
 * Limits only the trips to come. With a past trip added, the list can hold four.
 */
const shownAtOnce = 3;

/**
 * The guest's next trips and their latest past trip. The past trip disappears when the guest has
 * reviewed it.
 */
export function homeTrips({ bookings }: DemoState, guest: Guest) {
  // Cancelled trips go first, so that they take none of the three places and cannot count as the
  // latest past trip.
  const trips = bookings.of(guest).filter(({ isCancelled }) => !isCancelled);
  const toCome = trips.filter((trip) => !bookings.isOver(trip)).slice(0, shownAtOnce);
  // Taking the first trips above and the last one here relies on `bookings.of` listing earlier
  // stays first.
  const last = trips.findLast((trip) => bookings.isOver(trip));
  // When the latest past trip is reviewed, no older one takes its place.
  const shown = [...toCome, ...(last && !last.isReviewed ? [last] : [])];
  if (shown.length === 0) return undefined;
  return {
    title: 'Your Trips',
    data: shown.map((trip) => ({
      bookingId: trip.orderNo,
      city: trip.hotel.city.name,
      property: trip.hotel.name,
      paymentMode: paymentText(trip),
      checkIn: dayText(trip.stay.checkIn),
      checkOut: dayText(trip.stay.checkOut),
      actions: bookings.isOver(trip) ? actionsAfter(trip) : actionsBefore(trip),
    })),
  };
}

const action = (name: string, type: string, endpoint: string) => ({ name, type, endpoint });

const actionsAfter = ({ orderNo }: Booking) => [
  action('Rate your stay', 'SUBMIT_REVIEW', `demo/rating/${orderNo}`),
  action('Send invoice', 'SEND_INVOICE', `demo/invoice/${orderNo}`),
];

/**
 * The server sends plain amounts, because the app formats them. The app also adds the "₹" that is
 * missing in the second button.
 */
function actionsBefore({ orderNo, links: [whole, part] }: Booking) {
  const pay = (label: string, type: string, kind: string) =>
    action(label, type, `demo/paylink/${orderNo}/${kind}`);
  // The links count by position: the whole amount first, then the part. Without a first link there
  // is nothing to pay, so the guest gets directions instead.
  if (!whole) {
    return [
      action('Directions', 'MAP_LINK', `demo/map/${orderNo}`),
      action('Helpline', 'HELPLINE', helpline),
    ];
  }
  return [
    pay(`Pay ₹${whole.amount}`, 'FULL_PAYMENT', 'full'),
    part
      ? pay(`Pay ${part.amount} now`, 'PART_PAYMENT', 'part')
      : action('Call hotel', 'CONTACT_GDO', `demo/contact/${orderNo}`),
  ];
}

/** The endpoints that the buttons of a trip call. */
export function tripActions({ sessions, bookings }: DemoState): Route[] {
  const own = (request: ApiRequest) =>
    bookings.findOwn(sessions.require(request), request.params['orderNo'] ?? '');

  return [
    get('/demo/paylink/:orderNo/:kind', (request) => {
      const wantsPart = request.params['kind'] === 'part';
      // Any kind other than `part` selects the first link that is not a PART link.
      const link = own(request).links.find(({ linkType }) => (linkType === 'PART') === wantsPart);
      if (!link) throw new ApiError(404, 'There is nothing left to pay.');
      return data({ paymentLink: { link: link.link } });
    }),
    get('/demo/map/:orderNo', (request) => data(own(request).hotel.position)),
    get('/demo/contact/:orderNo', (request) => {
      const { id } = own(request).hotel;
      // The number ends with the last five digits of the hotel's id: 1234567 gives 9000034567.
      return data({ mobile: `90000${String(id).slice(-5)}` });
    }),
    get('/demo/invoice/:orderNo', (request) => {
      const { traveller } = own(request);
      // An empty e-mail address must fall through to the mobile number, which `??` would not do.
      return data(null, `The invoice was sent to ${traveller.email || traveller.mobile}`);
    }),
  ];
}
