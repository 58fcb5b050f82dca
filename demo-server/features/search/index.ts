import { readCount, readList } from '../../http/fields';
import { data } from '../../http/reply';
import { type ApiRequest } from '../../http/request';
import { get, v3 } from '../../http/router';
import { readStay } from '../../http/stay';
import { cardPictureSize, hotelRecord } from '../../records/hotel';
import { type Stay } from '../../world';
import { type Feature } from '../feature';
import { type Area, findArea } from './area';
import { filterRecord, fits, readFilters } from './filters';
import { inOrder } from './order';

export const search: Feature = ({ sessions, bookings }) => [
  get(v3('search/details'), (request) => {
    const stay = readStay(request, { isMember: sessions.find(request) !== undefined });
    const area = findArea(request);
    const hotels = area.hotels.map((hotel) => bookings.leftOf(hotel, stay));
    return data(searchDetails(request, stay, { ...area, hotels }));
  }),
];

function searchDetails(request: ApiRequest, stay: Stay, area: Area) {
  const page = readCount(request, 'page');
  const size = readCount(request, 'size', { most: 50 });
  const excluded = new Set(readList(request, 'excludedProperties'));
  const filters = readFilters(request);

  const found = area.hotels.filter(
    (hotel) => !excluded.has(String(hotel.id)) && fits(hotel, filters, stay),
  );
  const ranked = inOrder(found, stay, {
    sort: request.query.get('sort'),
    from: area.from?.position,
  });

  return {
    totalProperties: ranked.length,
    properties: ranked
      .slice((page - 1) * size, page * size)
      .map(({ hotel, soldOutInterjected }) => ({
        ...hotelRecord(request, hotel, stay, area.from),
        soldOutInterjected,
      })),
    filters: filterRecord(request, area.hotels, filters, stay),
    imageDimension: cardPictureSize,
    footer: { msg: 'Travel light, sleep well.' },
    timerDetails: {
      duration: 90,
      initialMsg: "<b>Today's price</b> ends in",
      finalMsg: 'Book soon, rooms are <b>going fast</b>',
    },
  };
}
