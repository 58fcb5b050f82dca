import { logError } from '@tarvilo/base';
import { type UserData } from '#/state/profile/types';
import { updateRecentSearches } from '#/state/search/slice';
import { store } from '#/state/store/storeRef';
import { deepLinkRegex } from '../navigation/linkPatterns';
import { loadDoubts } from '../payment/doubts';
import { untilResultIsRead } from '../payment/tellResult';
import { signIn } from '../sign-in/signIn';

const PROFILE = 'persist:profile';
const SEARCHES = 'persist:searchProduct';
const PAUSE = 1000;

interface Profile {
  isLoggedIn: boolean;
  isProfileComplete: boolean;
  userData: UserData;
}

const guestOf = ({ isLoggedIn, userData }: Profile) => (isLoggedIn && userData.mobile) || '';

/**
 * Keeps this tab in step with the others: session, recent searches, and payments whose result is
 * unknown.
 */
export function followOtherTabs() {
  window.addEventListener('storage', ({ key, newValue }) => {
    // Use the record of the event: this tab may have overwritten the stored one by now.
    if (key === PROFILE) followSession(newValue);
    else if (key === SEARCHES) followSearches();
    else void loadDoubts();
  });
  // A page that the browser restores from its memory after "back" has missed these events.
  window.addEventListener('pageshow', ({ persisted }) => {
    if (!persisted) return;
    followSession();
    followSearches();
    void loadDoubts();
  });
}

/**
 * If the guest has signed out in another tab, reload this one: it still shows their data, and would
 * save it to the next guest's account. If nobody was signed in here, keep the page and sign in the
 * new guest.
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
 * Reloads this tab. While a payment is open it waits, because the guest may already have paid, and
 * does not reload if they have signed in again by then. After a payment it waits until they have
 * had time to read the result.
 */
function startAnew(guest: string) {
  if (!store.getState().appReducer.isPaying) {
    void untilResultIsRead().then(() => {
      // The URL of the profile would open the sign-in sheet.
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
