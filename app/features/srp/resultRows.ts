import { type HotelSearchResult } from '../../core/search/types';

/** What stands in the list, each kind with a look of its own. */
export type ResultRow = { key: string } & (
  | { kind: 'hotel' | 'soldOutHotel'; hotel: HotelSearchResult }
  | { kind: 'soldOutBanner'; count: number; onPress: () => void }
  | { kind: 'nearbyHeading'; title: string }
);

interface Results {
  shown: HotelSearchResult[];
  nearby: HotelSearchResult[];
  /** Of the search. */
  title: string;
  /** How many sold-out hotels are not shown. */
  hiddenCount: number;
  showMoreSoldOut: () => void;
}

/** A hotel can stand both among the results and among the nearby ones. */
export function getResultRows({ shown, nearby, title, hiddenCount, showMoreSoldOut }: Results) {
  const rows = shown.map((hotel) => toRow(hotel, 'result'));
  if (hiddenCount > 0) {
    rows.push({
      key: 'banner',
      kind: 'soldOutBanner',
      count: hiddenCount,
      onPress: showMoreSoldOut,
    });
  }
  if (nearby.length > 0) rows.push({ key: 'heading', kind: 'nearbyHeading', title });
  return [...rows, ...nearby.map((hotel) => toRow(hotel, 'nearby'))];
}

function toRow(hotel: HotelSearchResult, section: string): ResultRow {
  return { key: `${section}-${hotel.id}`, kind: hotel.soldOut ? 'soldOutHotel' : 'hotel', hotel };
}
