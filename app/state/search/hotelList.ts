import { type HotelSearchResult } from './types';

/**
 * Moves sold-out hotels to the end, shows at most `limit` of them, and also returns all of them.
 * `soldOutInterjected` hotels stay where the server has placed them.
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

/** The order of hotels can change between two requests, so the next page may repeat a hotel. */
export function addHotels(list: HotelSearchResult[], page: HotelSearchResult[]) {
  const known = new Set(list.map(({ id }) => id));
  for (const hotel of page) {
    if (!known.has(hotel.id)) list.push(hotel);
    known.add(hotel.id);
  }
}
