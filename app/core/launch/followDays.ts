import { AppState } from 'react-native';
import { bookingChanged } from '#/state/booking/slice';
import {
  updateLastSearchData,
  updateRecentSearches,
  updateSearchCardData,
} from '#/state/search/slice';
import { getBookableStay, getFirstBookableDay } from '#/state/search/stay';
import { type SearchCardRecord } from '#/state/search/types';
import { store } from '#/state/store/storeRef';

const MINUTE = 60_000;

/**
 * Phones keep the app open for days. When a new day starts, this function changes past dates of
 * searches to today and reloads the bookings.
 */
export function followDays() {
  let today = getFirstBookableDay();
  const check = () => {
    const before = today;
    today = getFirstBookableDay();
    if (today > before) startDay();
  };
  setInterval(check, MINUTE);
  // Also check when the guest returns to the app, because timers stop while the app is in the
  // background.
  AppState.addEventListener('change', check);
}

const moveOn = (search: SearchCardRecord) => ({ ...search, ...getBookableStay(search) });

function startDay() {
  const { dispatch, getState } = store;
  const { lastSearchedData, recentSearches, searchCardData } = getState().searchReducer;
  dispatch(updateLastSearchData(moveOn(lastSearchedData)));
  dispatch(updateSearchCardData(moveOn(searchCardData)));
  dispatch(updateRecentSearches(recentSearches.map(moveOn)));
  // Some stays have begun or ended, so bookings must be loaded again.
  dispatch(bookingChanged());
}
