import { readCount } from '../../http/fields';
import { readHotel } from '../../http/hotel';
import { ApiError, data, page } from '../../http/reply';
import { get, mapi, v3 } from '../../http/router';
import { readStay } from '../../http/stay';
import { pictureAddress } from '../../records/pictures';
import { propertyRecord } from '../../records/property';
import { reviewPage } from '../../records/reviews';
import { findHotel, hotels, sameName } from '../../world';
import { type Feature } from '../feature';

export const property: Feature = ({ sessions, bookings, now }) => [
  get(v3('properties/details'), (request) => {
    const { query } = request;
    const [city, name] = [query.get('city') ?? '', query.get('property') ?? ''];
    const hotel = hotels.find((one) => sameName(one.slug, name) && sameName(one.city.slug, city));
    if (!hotel) throw new ApiError(404, 'We could not find this hotel.');
    const guest = sessions.find(request);
    const stay = readStay(request, { isMember: guest !== undefined });
    const left = bookings.leftOf(hotel, stay);
    return data(propertyRecord(request, left, { stay, guest, today: now() }));
  }),

  get(mapi('main/getReviews'), (request) => {
    const hotel = readHotel(request);
    return data(
      reviewPage(hotel, now(), {
        page: readCount(request, 'pageNo'),
        size: readCount(request, 'limit', { most: 50 }),
      }),
    );
  }),

  get('/demo/video/:hotel/:number', (request) => {
    const hotel = findHotel(Number(request.params['hotel']));
    if (!hotel) throw new ApiError(404, 'There is no such video.');
    const view = Number(request.params['number']) * 3 - 2;
    const picture = pictureAddress(request, `hotel/${hotel.id}/${view || 1}.svg`);
    return page(
      `A guest shows ${hotel.name}`,
      `<style>
  body { margin: 0; padding: 0 }
  h1 { display: none }
  @keyframes walk { from { transform: scale(1) } to { transform: scale(1.35) translate(-6%, 3%) } }
  .film { overflow: hidden }
  .film img { display: block; width: 100%; animation: walk 12s ease-in-out infinite alternate }
</style>
<div class="film"><img src="${picture}" alt="The room"></div>`,
    );
  }),
];
