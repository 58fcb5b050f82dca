import { logError } from '@tarvilo/base';
import { count, fit, optional, text } from '#/lib/api/fit';
import { selectLastSearchedData, selectSearchCardData } from '#/state/search/selectors';
import { updateLastSearchData, updateSearchCardData } from '#/state/search/slice';
import { getBookableStay } from '#/state/search/stay';
import { store } from '#/state/store/storeRef';

const KEY = 'stay';
const stay = optional({ checkIn: text, checkOut: text, guests: count });

/**
 * Keeps the dates and the number of guests when the browser reloads the tab, but not the place. If
 * the tab's URL contains dates or guests, they replace the kept ones afterwards.
 */
export function keepStayOfTab() {
  try {
    restore();
  } catch (error) {
    logError('The stay of this tab cannot be read', error);
  }
  window.addEventListener('pagehide', save);
  // Also save when the tab is hidden, because phones may close a background tab without a
  // `pagehide` event.
  document.addEventListener('visibilitychange', save);
}

function restore() {
  const record = sessionStorage.getItem(KEY);
  if (!record) return;
  const { guests = null, ...days } = fit(stay, JSON.parse(record));
  const kept = { ...getBookableStay(days), guests };
  store.dispatch(updateSearchCardData(kept));
  store.dispatch(updateLastSearchData({ ...selectLastSearchedData(store.getState()), ...kept }));
}

function save() {
  const { checkIn, checkOut, guests } = selectSearchCardData(store.getState());
  try {
    sessionStorage.setItem(KEY, JSON.stringify({ checkIn, checkOut, guests }));
  } catch {
    // If the browser blocks storage, the reloaded tab starts with a stay for tonight.
  }
}
