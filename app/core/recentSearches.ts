import { getPluralText } from '#/lib/utils/plural';
import { updateSearchData } from '#/state/search/slice';
import { getBookableStay } from '#/state/search/stay';
import { ProductSearchType, type SearchCardRecord } from '#/state/search/types';

/**
 * Returns the texts of a recent search. Past dates are replaced with today's date, because the same
 * happens when the guest repeats the search.
 */
export function describeSearch(search: SearchCardRecord) {
  const { cardSearchTitle = '', data, guests } = search;
  const { displayCheckIn, displayCheckOut } = getBookableStay(search);
  const city = data?.city === cardSearchTitle ? undefined : data?.city;
  return { cardSearchTitle, city, displayCheckIn, displayCheckOut, guests: guests ?? undefined };
}

export const repeatSearch = (search: SearchCardRecord) =>
  updateSearchData({
    type: ProductSearchType.SEARCH,
    _city: search,
    recentSearch: true,
    updateRecent: true,
    navigateToSrp: true,
  });

/** Returns the search in the format of the analytics services. */
export function getSearchLabel({ cardSearchTitle, checkIn, checkOut, guests }: SearchCardRecord) {
  const party = `${guests ?? ''}${getPluralText(guests ?? 0, 'guest')}`;
  return [cardSearchTitle, `${checkIn}:${checkOut}`, party].join('|');
}
