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

/** Phones keep the app open for days, in view or not: whoever looks at it sees what can be had. */
export function followDays() {
  let today = getFirstBookableDay();
  const check = () => {
    const before = today;
    today = getFirstBookableDay();
    if (today > before) startDay();
  };
  setInterval(check, MINUTE);
  // Timers stand still while another app is on show.
  AppState.addEventListener('change', check);
}

const moveOn = (search: SearchCardRecord) => ({ ...search, ...getBookableStay(search) });

function startDay() {
  const { dispatch, getState } = store;
  const { lastSearchedData, recentSearches, searchCardData } = getState().searchReducer;
  dispatch(updateLastSearchData(moveOn(lastSearchedData)));
  dispatch(updateSearchCardData(moveOn(searchCardData)));
  dispatch(updateRecentSearches(recentSearches.map(moveOn)));
  // Stays have begun and ended.
  dispatch(bookingChanged());
}
