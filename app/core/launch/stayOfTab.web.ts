import { logError } from '@tarvilo/base';
import { count, fit, optional, text } from '#/lib/api/fit';
import { selectLastSearchedData, selectSearchCardData } from '#/state/search/selectors';
import { updateLastSearchData, updateSearchCardData } from '#/state/search/slice';
import { getBookableStay } from '#/state/search/stay';
import { store } from '#/state/store/storeRef';

const KEY = 'stay';
const stay = optional({ checkIn: text, checkOut: text, guests: count });

/**
 * Keeps the dates and guests when the tab is reloaded, but not the place. A link that names a stay
 * replaces them afterwards.
 */
export function keepStayOfTab() {
  try {
    restore();
  } catch (error) {
    logError('The stay of this tab cannot be read', error);
  }
  window.addEventListener('pagehide', save);
  // Phones may close a tab in the background without `pagehide`.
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
    // If the browser blocks storage, the reloaded tab starts with tonight.
  }
}
