import { logError } from '@tarvilo/base';
import { setPaymentNotice } from '#/state/app/slice';
import { type UserData } from '#/state/profile/types';
import { store } from '#/state/store/storeRef';
import { signIn } from '../sign-in/signIn';

const PROFILE = 'persist:profile';
const APP = 'persist:app';
const PAUSE = 1000;

interface Profile {
  isLoggedIn: boolean;
  isProfileComplete: boolean;
  userData: UserData;
}

const guestOf = ({ isLoggedIn, userData }: Profile) => (isLoggedIn && userData.mobile) || '';

/**
 * Tabs share one session. Once another one has ended it, this one starts anew: what it still shows is
 * the last guest's, and what it saves would go into the account of the next. A tab without a guest has
 * nothing to hide, and keeps its page.
 */
export function followOtherTabs() {
  window.addEventListener('storage', ({ key, newValue }) => {
    if (key === APP) followPaymentNotice(newValue);
    if (key !== PROFILE) return;
    const shown = store.getState().profileReducer;
    const stored = readProfile(newValue);
    if (guestOf(stored) === guestOf(shown)) return;
    if (shown.isLoggedIn) startAnew(guestOf(shown));
    else signIn(stored);
  });
}

/** Not while the payment gateway is open: the guest may have paid, and may be back by then. */
function startAnew(guest: string) {
  if (!store.getState().appReducer.fullScreenLoader) {
    window.location.reload();
    return;
  }
  setTimeout(() => {
    if (guestOf(readProfile(localStorage.getItem(PROFILE))) !== guest) startAnew(guest);
  }, PAUSE);
}

/** What may be paid in one tab is not to be paid again in the next. Of its own payment each knows more. */
function followPaymentNotice(text: string | null) {
  if (store.getState().appReducer.fullScreenLoader) return;
  store.dispatch(setPaymentNotice(readStored(text, { paymentNotice: '' }).paymentNotice));
}

const readProfile = (text: string | null): Profile =>
  readStored(text, { isLoggedIn: false, isProfileComplete: false, userData: {} });

/** Each field is stored as JSON text of its own. */
function readStored<Fields extends object>(text: string | null, missing: Fields): Fields {
  try {
    const fields = Object.entries<string>(JSON.parse(text ?? '{}'));
    return {
      ...missing,
      ...Object.fromEntries(fields.map(([key, json]) => [key, JSON.parse(json)])),
    };
  } catch (error) {
    logError('What another tab has stored cannot be read', error);
    return missing;
  }
}
