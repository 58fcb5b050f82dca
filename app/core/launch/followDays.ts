import { AppState } from 'react-native';
import { bookingChanged } from '#/state/booking/slice';
import { selectLastSearchedData, selectSearchCardData } from '#/state/search/selectors';
import { updateLastSearchData, updateSearchCardData } from '#/state/search/slice';
import { getBookableStay, getFirstBookableDay } from '#/state/search/stay';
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

function startDay() {
  const { dispatch, getState } = store;
  const search = selectLastSearchedData(getState());
  dispatch(updateLastSearchData({ ...search, ...getBookableStay(search) }));
  dispatch(updateSearchCardData(getBookableStay(selectSearchCardData(getState()))));
  // Stays have begun and ended.
  dispatch(bookingChanged());
}
