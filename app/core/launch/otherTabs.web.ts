import { logError } from '@tarvilo/base';
import { store } from '#/state/store/storeRef';

const PAUSE = 1000;

interface Profile {
  isLoggedIn: boolean;
  userData?: { mobile?: string };
}

const guestOf = ({ isLoggedIn, userData }: Profile) => (isLoggedIn ? (userData?.mobile ?? '') : '');

/**
 * Tabs share one session. Once another one has signed somebody else in, this one starts anew: what it
 * still shows is the last guest's, and what it saves would go into the account of the next.
 */
export function followOtherTabs() {
  window.addEventListener('storage', ({ key, newValue }) => {
    if (key !== 'persist:profile' || !newValue) return;
    if (readGuest(newValue) !== guestOf(store.getState().profileReducer)) startAnew();
  });
}

function readGuest(stored: string) {
  try {
    const { isLoggedIn, userData } = JSON.parse(stored);
    return guestOf({ isLoggedIn: JSON.parse(isLoggedIn), userData: JSON.parse(userData) });
  } catch (error) {
    logError('The stored profile cannot be read', error);
    return '';
  }
}

/** Not while the payment gateway is open: the guest may have paid. */
function startAnew() {
  if (store.getState().appReducer.fullScreenLoader) setTimeout(startAnew, PAUSE);
  else window.location.reload();
}
