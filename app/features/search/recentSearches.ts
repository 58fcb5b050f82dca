import { Utils } from '#/core/constants';
import { getBookableStay } from '#/state/search/stay';
import { type SearchCardRecord } from '#/state/search/types';

const MOST_RECENT_SEARCHES = 8;

/**
 * Adds a search at the top, and removes an earlier search for the same place. The cities must be
 * the same too, because hotels in two cities may have the same name.
 */
export function addRecentSearch(searches: SearchCardRecord[], latest: SearchCardRecord) {
  const getKey = ({ cardSearchTitle, data }: SearchCardRecord) =>
    [cardSearchTitle, data?.city].join('|').toLowerCase();
  const others = searches.filter((search) => getKey(search) !== getKey(latest));
  return [latest, ...others.slice(0, MOST_RECENT_SEARCHES - 1)];
}

/** The part of a recent search that replaces the dates and guests of the search card. */
export function getRepeatedStay(search: SearchCardRecord) {
  const { withCheckout, calendarDaysLimit, guests } = search;
  const stay: SearchCardRecord = {
    ...getBookableStay(search),
    withCheckout,
    calendarDaysLimit,
    guests,
  };
  Utils.removeFalsyKeys(stay);
  return stay;
}
