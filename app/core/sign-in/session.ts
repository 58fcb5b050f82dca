import { forgetUnanswered } from '#/lib/api/callOnce';
import { selectIsLoggedIn } from '#/state/profile/selectors';
import { store } from '#/state/store/storeRef';

let start = 0;

/** A guest has signed in or out. */
export function beginSession() {
  start = performance.now();
  forgetUnanswered();
}

/** What was refused to the guest before says nothing about this one. */
export const isOfThisSession = (sentAt: number) => sentAt >= start;

/**
 * Tells, once an answer has come, whether the guest who asked for it is still signed in. For all that
 * waits outside the registry's watchers, which end with their guest: what it learns is for nobody else.
 */
export function createSameGuestCheck() {
  const session = start;
  return () => session === start && selectIsLoggedIn(store.getState());
}
