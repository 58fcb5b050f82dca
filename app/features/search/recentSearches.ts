import { Utils } from '#/core/constants';
import { getBookableStay } from '#/state/search/stay';
import { type SearchCardRecord } from '#/state/search/types';

const MOST_RECENT_SEARCHES = 8;

/** Newest first, one for each place: two cities may have hotels of one name. */
export function addRecentSearch(searches: SearchCardRecord[], latest: SearchCardRecord) {
  const getKey = ({ cardSearchTitle, data }: SearchCardRecord) =>
    [cardSearchTitle, data?.city].join('|').toLowerCase();
  const others = searches.filter((search) => getKey(search) !== getKey(latest));
  return [latest, ...others.slice(0, MOST_RECENT_SEARCHES - 1)];
}

/** What the search card takes over of a search from the list. */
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
