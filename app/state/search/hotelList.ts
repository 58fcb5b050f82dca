import { type HotelSearchResult } from './types';

/**
 * Returns the hotels to show, with at most `limit` sold-out ones at the end, and all sold-out ones.
 * Sold-out hotels that the server has placed among the others stay there.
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

/** The order of hotels can change while the guest reads, so the next page may contain one again. */
export function addHotels(list: HotelSearchResult[], page: HotelSearchResult[]) {
  const known = new Set(list.map(({ id }) => id));
  for (const hotel of page) {
    if (!known.has(hotel.id)) list.push(hotel);
    known.add(hotel.id);
  }
}
