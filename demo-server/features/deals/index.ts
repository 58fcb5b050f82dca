/*
 * Serves the list of deals, the subscription to mails about them and the page of a single deal.
 * The subscribers live in a set inside the feature function and are keyed by the user id of the
 * session, so the list of deals can tell callers whether they have subscribed. A deal page
 * combines fixed deal data with the bookings, which adjust each hotel for the requested stay.
 */
import { isEmail, readCount, requiredText } from '../../http/fields';
import { ApiError, data } from '../../http/reply';
import { type ApiRequest } from '../../http/request';
import { get, post, v1, v3 } from '../../http/router';
import { readStay } from '../../http/stay';
import { dealSections } from '../../records/deals';
import { hotelRecord } from '../../records/hotel';
import { pictureAddress } from '../../records/pictures';
import { type Hotel, type Stay } from '../../world';
import { deals as allDeals } from '../../world/deals';
import { type Feature } from '../feature';

const pageSize = 10;

export const deals: Feature = ({ sessions, bookings }) => {
  /**
   * The guests who get mails about new deals. All callers without a session share the entry
   * `undefined`.
   */
  const subscribers = new Set<number | undefined>();
  const caller = (request: ApiRequest) => sessions.find(request)?.userId;

  return [
    get(v1('offers/details'), (request) =>
      data({ ...dealSections(request), subscribed: subscribers.has(caller(request)) }),
    ),

    post(v1('subscription/subscribe'), (request) => {
      const email = requiredText(request, 'email');
      if (!isEmail(email)) throw new ApiError(400, 'Please enter a valid e-mail address.');
      // The address is checked but not kept. A set ignores a second subscription of the same
      // caller.
      subscribers.add(caller(request));
      return data(null, 'Thank you! <b>New deals</b> will come by mail.');
    }),

    get(v3('search/deals'), (request) => {
      const stay = readStay(request, { isMember: caller(request) !== undefined });
      return data(dealPage(request, stay, (hotel) => bookings.leftOf(hotel, stay)));
    }),
  ];
};

function dealPage(request: ApiRequest, stay: Stay, leftOf: (hotel: Hotel) => Hotel) {
  // A missing permalink gives null, which matches no slug and ends in the same 404 as an unknown
  // one.
  const slug = request.query.get('permalink');
  const deal = allDeals.find((one) => one.slug === slug);
  if (!deal) throw new ApiError(404, 'This deal has ended.');
  // Pages count from 1. With 15 hotels, page 1 takes the indexes 0 to 9 and page 2 the indexes 10
  // to 14, while `totalProperties` stays 15.
  const page = readCount(request, 'page');
  const { title, terms, button = '', cities, hotels, couponCode } = deal;
  // `cities` wins over `hotels` in the choice of the template.
  return {
    dealTemplate: cities ? 'CITIES' : hotels ? 'PROPERTIES' : 'TEXT',
    dealTitle: title,
    pageBanner: { url: pictureAddress(request, `poster/${slug}.svg`) },
    dealDetails: terms,
    dealButtonText: button,
    ...(cities && {
      cities: cities.map(({ city, ...texts }) => ({
        ...texts,
        imageUrl: pictureAddress(request, `city/${city}.svg`),
      })),
    }),
    ...(hotels && {
      properties: hotels.slice((page - 1) * pageSize, page * pageSize).map((hotel) => {
        const record = hotelRecord(request, leftOf(hotel), stay);
        return { ...record, url: `${record.url}?couponCode=${couponCode}` };
      }),
      totalProperties: hotels.length,
    }),
  };
}
