import { logError } from '@tarvilo/base';
import { bookingChanged } from '#/state/booking/slice';
import { type UserData } from '#/state/profile/types';
import { updateRecentSearches } from '#/state/search/slice';
import { store } from '#/state/store/storeRef';
import { deepLinkRegex } from '../navigation/linkPatterns';
import { DOUBT_PREFIX, loadDoubts } from '../payment/doubts';
import { untilResultIsRead } from '../payment/tellResult';
import { signIn } from '../sign-in/signIn';

const PROFILE = 'persist:profile';
const SEARCHES = 'persist:searchProduct';
/** In milliseconds. */
const PAUSE = 1000;

interface Profile {
  isLoggedIn: boolean;
  isProfileComplete: boolean;
  userData: UserData;
}

const guestOf = ({ isLoggedIn, userData }: Profile) => (isLoggedIn && userData.mobile) || '';

/**
 * Copies changes from the browser's other tabs to this tab: the session, the recent searches, and
 * the payments whose result is unknown. Loads bookings again after a payment in another tab.
 */
export function followOtherTabs() {
  window.addEventListener('storage', ({ key, newValue }) => {
    // Read the profile from the event, because this tab may have overwritten the stored profile by
    // now.
    if (key === PROFILE) followSession(newValue);
    else if (key === SEARCHES) followSearches();
    else void loadDoubts();
    // A tab removes its doubt when the result of a payment or booking is known. It also removes its
    // doubts when the guest signs out. This tab then reloads, so wait: requests before the reload
    // would fail, and the app would say that the session has expired.
    if (key?.startsWith(DOUBT_PREFIX) && !newValue)
      setTimeout(() => store.dispatch(bookingChanged()), PAUSE);
  });
  // When the guest goes back, the browser may restore this page from its memory. The page has then
  // missed the `storage` events.
  window.addEventListener('pageshow', ({ persisted }) => {
    if (!persisted) return;
    followSession();
    followSearches();
    void loadDoubts();
  });
}

/**
 * If the guest has signed out in another tab, this function reloads this tab. The tab still shows
 * the guest's data, and would save it to the next guest's account. If nobody was signed in here,
 * the function keeps the page and signs in the guest of the other tab.
 */
function followSession(record = localStorage.getItem(PROFILE)) {
  const shown = store.getState().profileReducer;
  const stored = readProfile(record);
  if (guestOf(stored) === guestOf(shown)) return;
  if (shown.isLoggedIn) startAnew(guestOf(shown));
  else signIn(stored);
}

/** Loads the recent searches of the other tabs, so that this tab adds its next search to them. */
function followSearches() {
  const { recentSearches } = readStored(localStorage.getItem(SEARCHES), { recentSearches: [] });
  store.dispatch(updateRecentSearches(recentSearches));
}

/**
 * Reloads this tab. During a payment the reload waits, because the guest may already have paid. If
 * `guest` has signed in again by the end of the payment, the tab is not reloaded. After a payment,
 * the guest first gets time to read the result.
 */
function startAnew(guest: string) {
  if (!store.getState().appReducer.isPaying) {
    void untilResultIsRead().then(() => {
      // Open the home page if the URL is that of the profile, because the profile's URL would open
      // the sign-in sheet.
      if (deepLinkRegex.loginRegex.test(window.location.pathname)) window.location.replace('/');
      else window.location.reload();
    });
    return;
  }
  setTimeout(() => {
    if (guestOf(readProfile(localStorage.getItem(PROFILE))) !== guest) startAnew(guest);
  }, PAUSE);
}

const readProfile = (record: string | null): Profile =>
  readStored(record, { isLoggedIn: false, isProfileComplete: false, userData: {} });

/** Reads a stored slice. Each of its fields is JSON text. */
function readStored<Fields extends object>(record: string | null, missing: Fields): Fields {
  try {
    const fields = Object.entries<string>(JSON.parse(record ?? '{}'));
    return {
      ...missing,
      ...Object.fromEntries(fields.map(([name, json]) => [name, JSON.parse(json)])),
    };
  } catch (error) {
    logError('What another tab has stored cannot be read', error);
    return missing;
  }
}
