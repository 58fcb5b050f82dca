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

/** Tabs share one session, and what may be paid in one is not to be paid again in the next. */
export function followOtherTabs() {
  window.addEventListener('storage', ({ key, newValue }) => {
    // The record comes with the event: this tab may have stored its own over it by now.
    if (key === PROFILE) followSession(newValue);
    else if (key === SEARCHES) followSearches();
    else void loadDoubts();
  });
  // A page that "back" brings up from the browser's memory has heard nothing meanwhile.
  window.addEventListener('pageshow', ({ persisted }) => {
    if (!persisted) return;
    followSession();
    followSearches();
    void loadDoubts();
  });
}

/**
 * Once another tab has ended the session, this one starts anew: what it still shows is the last
 * guest's, and what it saves would go into the account of the next. A tab without a guest has nothing
 * to hide, and keeps its page.
 */
function followSession(record = localStorage.getItem(PROFILE)) {
  const shown = store.getState().profileReducer;
  const stored = readProfile(record);
  if (guestOf(stored) === guestOf(shown)) return;
  if (shown.isLoggedIn) startAnew(guestOf(shown));
  else signIn(stored);
}

/** This tab adds its next search to theirs. */
function followSearches() {
  const { recentSearches } = readStored(localStorage.getItem(SEARCHES), { recentSearches: [] });
  store.dispatch(updateRecentSearches(recentSearches));
}

/**
 * Not while the payment gateway is open: the guest may have paid, and may be back by then. Nor before
 * they have read how the payment ended.
 */
function startAnew(guest: string) {
  if (!store.getState().appReducer.isPaying) {
    void untilResultIsRead().then(() => {
      // The link of the profile would ask them to sign in.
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

/** Each field is stored as JSON text of its own. */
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
