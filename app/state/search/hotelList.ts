import { type HotelSearchResult } from './types';

/**
 * Returns two lists. `shown` contains the hotels to show, with at most `limit` sold-out hotels at
 * its end. `soldOut` contains all sold-out hotels. Hotels with `soldOutInterjected` keep their
 * position in `shown` and are not in `soldOut`.
 */
export function categorizeAndLimitProperties<Hotel extends HotelSearchResult>(
  properties: Hotel[],
  limit: number,
): [shown: Hotel[], soldOut: Hotel[]] {
  const isAtTheEnd = ({ soldOut, soldOutInterjected }: Hotel) => soldOut && !soldOutInterjected;
  const soldOut = properties.filter(isAtTheEnd);
  const others = properties.filter((hotel) => !isAtTheEnd(hotel));
  return [[...others, ...soldOut.slice(0, limit)], soldOut];
}

/**
 * Adds the next page to the list, but each hotel only once. The next page may repeat a hotel,
 * because the order of hotels can change between two requests.
 */
export function addHotels(list: HotelSearchResult[], page: HotelSearchResult[]) {
  const known = new Set(list.map(({ id }) => id));
  for (const hotel of page) {
    if (!known.has(hotel.id)) list.push(hotel);
    known.add(hotel.id);
  }
}
