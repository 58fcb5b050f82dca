import { StorageLayer } from '@tarvilo/base';
import { fit, needed, text } from '#/lib/api/fit';
import { type Doubt, setDoubts } from '#/state/app/slice';
import { selectPhoneNumber } from '#/state/profile/selectors';
import { type RootState } from '#/state/store/rootState';
import { store } from '#/state/store/storeRef';

// Each doubt is stored as an entry of its own: tabs add and remove theirs, and overwrite no other's.
const PREFIX = 'doubt:';
const shape = { attempt: needed(text), guest: text, text: needed(text) };

/** What the storage has not taken, or not yet. A full one never does, and this tab alone knows then. */
const unstored = new Map<string, Doubt>();

/** When an attempt began last, in any tab. Its doubt may be settled before another tab hears of it. */
const LAST_BEGUN = 'lastPaymentBegun';
let lastBegun: number | null = null;

const getDoubts = () => store.getState().appReducer.doubts;

/** Whose they are is not asked while nobody is signed in: a session may have ended while they paid. */
function selectOwnDoubts(state: RootState) {
  const phone = selectPhoneNumber(state);
  return state.appReducer.doubts.filter(({ guest }) => !phone || !guest || guest === phone);
}

/** What the guest must know before they pay or book again. */
export const selectPaymentNotice = (state: RootState) =>
  [...new Set(selectOwnDoubts(state).map((doubt) => doubt.text))].join('\n\n');

/** Tells later whether another attempt has begun since, even if it is over by then. */
export function createOtherPaymentCheck() {
  const known = lastBegun;
  return () => lastBegun !== known;
}

/**
 * Notes that an attempt may go through without a word, or has done so. Given the doubt that it has
 * returned, it notes the same again: the guest may have closed the notice in another tab since.
 */
export function raiseDoubt(given: Omit<Doubt, 'guest'> & Partial<Doubt>): Doubt {
  const doubt = { guest: selectPhoneNumber(store.getState()) ?? '', ...given };
  const others = getDoubts().filter(({ attempt }) => attempt !== doubt.attempt);
  store.dispatch(setDoubts([...others, doubt]));
  unstored.set(doubt.attempt, doubt);
  void StorageLayer.set(PREFIX + doubt.attempt, doubt).then(
    (stored) => stored && unstored.delete(doubt.attempt),
  );
  lastBegun = Date.now();
  void StorageLayer.set(LAST_BEGUN, lastBegun);
  return doubt;
}

/** How these attempts have ended is known, and says nothing about any other. */
export const settleDoubts = (attempts: string[]) =>
  settle(({ attempt }) => attempts.includes(attempt));

/** An order is paid once, however often and in however many tabs the guest has begun to. */
export const settleOrder = (order: string) =>
  settle(({ attempt }) => attempt.startsWith(`${order} `));

/** The guest has read the notice, or signs out. */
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
    void StorageLayer.remove(PREFIX + attempt);
  }
}

/** Takes over what an earlier launch or another tab has left open. */
export async function loadDoubts() {
  lastBegun = await StorageLayer.get(LAST_BEGUN, null);
  const keys = (await StorageLayer.getAllKeys()).filter((key) => key.startsWith(PREFIX));
  const stored = await Promise.all(keys.map((key) => StorageLayer.get(key, null)));
  const others = fit([shape], stored).filter(({ attempt }) => !unstored.has(attempt));
  store.dispatch(setDoubts([...others, ...unstored.values()]));
}
