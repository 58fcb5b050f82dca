import { queryCount, queryDay, queryList } from '../../http/fields';
import { ApiError, data } from '../../http/reply';
import { type ApiRequest } from '../../http/request';
import { get, v3 } from '../../http/router';
import { cardPictureSize, hotelRecord } from '../../records/hotel';
import { guestLimits, nightsOf, type Stay } from '../../world';
import { type Feature } from '../feature';
import { findArea } from './area';
import { filterRecord, fits, readFilters } from './filters';
import { inOrder } from './order';

export const search: Feature = () => [
  get(v3('search/details'), (request) => data(searchDetails(request))),
];

const longestStay = 365;

function searchDetails(request: ApiRequest) {
  const stay = readStay(request);
  const page = queryCount(request, 'page', { fallback: 1 });
  const size = queryCount(request, 'size', { fallback: 5, most: 50 });
  const excluded = new Set(queryList(request, 'excludedProperties'));
  const filters = readFilters(request);
  const area = findArea(request);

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

function readStay(request: ApiRequest): Stay {
  const stay = {
    checkIn: queryDay(request, 'checkIn'),
    checkOut: queryDay(request, 'checkOut'),
    guests: queryCount(request, 'guests', { fallback: guestLimits.usual, most: guestLimits.most }),
  };
  const nights = nightsOf(stay);
  if (nights < 1) throw new ApiError(400, 'Check-out must be after check-in.');
  if (nights > longestStay) throw new ApiError(400, 'A stay can last up to a year.');
  return stay;
}
