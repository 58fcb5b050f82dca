import { type HotelSearchResult } from '#/state/search/types';

interface SoldOutBannerRow {
  kind: 'soldOutBanner';
  /** Number of sold-out hotels that are not shown yet. */
  count: number;
  onPress: () => void;
}

interface NearbyHeadingRow {
  kind: 'nearbyHeading';
  /** Title of the search. */
  title: string;
}

/**
 * The record of a hotel is a row itself, without a new object around it. So the next page of hotels
 * does not render the cards above it again.
 */
export type ResultRow = HotelSearchResult | SoldOutBannerRow | NearbyHeadingRow;

export function getKind(row: ResultRow) {
  if ('kind' in row) return row.kind;
  return row.soldOut ? 'soldOutHotel' : 'hotel';
}
