import { StorageLayer } from '@tarvilo/base';
import { fit, needed, text } from '#/lib/api/fit';
import { type Doubt, setDoubts } from '#/state/app/slice';
import { selectPhoneNumber } from '#/state/profile/selectors';
import { type RootState } from '#/state/store/rootState';
import { store } from '#/state/store/storeRef';

// A doubt is a payment or booking that may have succeeded. Each has its own storage entry, so that
// tabs never overwrite each other's doubts.
export const DOUBT_PREFIX = 'doubt:';
const shape = { attempt: needed(text), guest: text, text: needed(text) };

/**
 * Doubts that are not in storage yet. If storage is full they stay here, and other tabs do not see
 * them.
 */
const unstored = new Map<string, Doubt>();

/**
 * The storage key for the time when a payment or booking was last started, in any tab. It shows a
 * tab that another tab has started a payment, even if that payment's doubt is already removed.
 */
const LAST_BEGUN = 'lastPaymentBegun';
let lastBegun: number | null = null;

const getDoubts = () => store.getState().appReducer.doubts;

/**
 * Returns the doubts of the current guest. If nobody is signed in, returns all doubts, because the
 * session may have ended during the payment.
 */
function selectOwnDoubts(state: RootState) {
  const phone = selectPhoneNumber(state);
  return state.appReducer.doubts.filter(({ guest }) => !phone || !guest || guest === phone);
}

/** The text that the guest must read before they pay or book again. */
export const selectPaymentNotice = (state: RootState) =>
  [...new Set(selectOwnDoubts(state).map((doubt) => doubt.text))].join('\n\n');

/**
 * Returns a function that tells whether another payment has been started since, even if it is
 * already over.
 */
export function createOtherPaymentCheck() {
  const known = lastBegun;
  return () => lastBegun !== known;
}

/**
 * Records a payment or booking that may succeed even if the app gets no answer. Call it again with
 * the returned doubt to restore the notice, which the guest may have closed in another tab.
 */
export function raiseDoubt(given: Omit<Doubt, 'guest'> & Partial<Doubt>): Doubt {
  const doubt = { guest: selectPhoneNumber(store.getState()) ?? '', ...given };
  const others = getDoubts().filter(({ attempt }) => attempt !== doubt.attempt);
  store.dispatch(setDoubts([...others, doubt]));
  unstored.set(doubt.attempt, doubt);
  void StorageLayer.set(DOUBT_PREFIX + doubt.attempt, doubt).then(
    (stored) => stored && unstored.delete(doubt.attempt),
  );
  lastBegun = Date.now();
  void StorageLayer.set(LAST_BEGUN, lastBegun);
  return doubt;
}

/** Removes the doubts about these attempts, because their result is known. Other doubts remain. */
export const settleDoubts = (attempts: string[]) =>
  settle(({ attempt }) => attempts.includes(attempt));

/**
 * Removes all doubts about a paid order. The guest may have started several payments for it, but it
 * can be paid only once.
 */
export const settleOrder = (order: string) =>
  settle(({ attempt }) => attempt.startsWith(`${order} `));

/** Removes the current guest's doubts. Call it when they close the notice or sign out. */
export function settleAllDoubts() {
  const own = selectOwnDoubts(store.getState());
  settle((doubt) => own.includes(doubt));
}

function settle(isOver: (doubt: Doubt) => boolean) {
  const over = getDoubts().filter(isOver);
  if (over.length === 0) return;
  store.dispatch(setDoubts(getDoubts().filter((doubt) => !over.includes(doubt))));
  for (const { attempt } of over) {
    unstored.delete(attempt);
    void StorageLayer.remove(DOUBT_PREFIX + attempt);
  }
}

/** Loads the doubts that an earlier launch or another tab has stored. */
export async function loadDoubts() {
  lastBegun = await StorageLayer.get(LAST_BEGUN, null);
  const keys = (await StorageLayer.getAllKeys()).filter((key) => key.startsWith(DOUBT_PREFIX));
  const stored = await Promise.all(keys.map((key) => StorageLayer.get(key, null)));
  const others = fit([shape], stored).filter(({ attempt }) => !unstored.has(attempt));
  store.dispatch(setDoubts([...others, ...unstored.values()]));
}
