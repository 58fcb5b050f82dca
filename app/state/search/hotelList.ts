import { type HotelSearchResult } from './types';

/**
 * The hotels to show, with no more than `limit` sold-out ones at their end, and all sold-out ones.
 * Those that the server placed among the available hotels stay there.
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

/** Hotels change places while the guest reads, and one may come again on the next page. */
export function addHotels(list: HotelSearchResult[], page: HotelSearchResult[]) {
  const known = new Set(list.map(({ id }) => id));
  for (const hotel of page) {
    if (!known.has(hotel.id)) list.push(hotel);
    known.add(hotel.id);
  }
}
