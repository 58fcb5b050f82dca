import { date, DateFormat, DateUnit } from '@tarvilo/base';
import { Utils } from '#/core/constants';
import { type SearchCardRecord } from '#/state/search/types';

const MOST_RECENT_SEARCHES = 8;

/** Newest first, one for each title. */
export function addRecentSearch(searches: SearchCardRecord[], latest: SearchCardRecord) {
  const getKey = ({ cardSearchTitle }: SearchCardRecord) => cardSearchTitle?.toLowerCase();
  const others = searches.filter((search) => getKey(search) !== getKey(latest));
  return [latest, ...others.slice(0, MOST_RECENT_SEARCHES - 1)].map((search) => ({
    ...search,
    ...Utils.getFormattedDisplayDate(search.checkIn, search.checkOut),
  }));
}

/** What the search card takes over of a search from the list. Days that have passed move on. */
export function getRepeatedStay(search: SearchCardRecord, cardSearchTitle?: string) {
  const checkIn = Utils.isSameOrAfterToday(search.checkIn)
    ? search.checkIn
    : date().format(DateFormat.API_FORMAT);
  const isCheckOutLater = date(search.checkOut ?? null).isAfter(checkIn, DateUnit.DAY);
  const checkOut = isCheckOutLater ? search.checkOut : Utils.getNextDate(checkIn);
  const { withCheckout, calendarDaysLimit, guests } = search;
  const stay: SearchCardRecord = {
    checkIn,
    checkOut,
    ...Utils.getFormattedDisplayDate(checkIn, checkOut),
    withCheckout,
    calendarDaysLimit,
    guests,
    cardSearchTitle,
  };
  Utils.removeFalsyKeys(stay);
  return stay;
}
