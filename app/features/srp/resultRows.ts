import { type HotelSearchResult } from '#/state/search/types';

interface SoldOutBannerRow {
  kind: 'soldOutBanner';
  /** How many sold-out hotels are not shown. */
  count: number;
  onPress: () => void;
}

interface NearbyHeadingRow {
  kind: 'nearbyHeading';
  /** Of the search. */
  title: string;
}

/** Hotels stand in the list as they are, so that a further page leaves the cards before it alone. */
export type ResultRow = HotelSearchResult | SoldOutBannerRow | NearbyHeadingRow;

export function getKind(row: ResultRow) {
  if ('kind' in row) return row.kind;
  return row.soldOut ? 'soldOutHotel' : 'hotel';
}
