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
 * Hotels are rows themselves, without an object around them, so that another page does not render
 * the cards above it again.
 */
export type ResultRow = HotelSearchResult | SoldOutBannerRow | NearbyHeadingRow;

export function getKind(row: ResultRow) {
  if ('kind' in row) return row.kind;
  return row.soldOut ? 'soldOutHotel' : 'hotel';
}
