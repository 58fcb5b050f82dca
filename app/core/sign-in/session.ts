import { forgetUnanswered } from '#/lib/api/callOnce';
import { selectIsLoggedIn } from '#/state/profile/selectors';
import { store } from '#/state/store/storeRef';

let start = 0;

/** Call this when a guest signs in or out. */
export function beginSession() {
  start = performance.now();
  forgetUnanswered();
}

/**
 * True if the request was sent in the current session. A 401 for an older request must not end this
 * session.
 */
export const isOfThisSession = (sentAt: number) => sentAt >= start;

/**
 * Returns a function that tells whether the same guest is still signed in. Watchers under
 * `endAtSignOut` do not need this check, because they are cancelled when the guest signs out.
 */
export function createSameGuestCheck() {
  const session = start;
  return () => session === start && selectIsLoggedIn(store.getState());
}
