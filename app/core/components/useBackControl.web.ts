import { useEffect, useEffectEvent } from 'react';

/**
 * Functions that close the open layers (sheets, dialogs). The last one belongs to the topmost
 * layer.
 */
const layers: (() => void)[] = [];

interface EntryState {
  id?: unknown;
  isLayer?: boolean;
}

const { history } = globalThis;
const idOf = (state: EntryState | null) => state?.id ?? 'first';
const pageBelowEntry = (state: EntryState | null) => (state?.isLayer ? idOf(state) : undefined);

/**
 * The id of the page below the open layers. It is undefined while the layers' history entry is not
 * the current entry. After a reload, no layer is open, but the layers' entry still exists.
 */
let pageBelow = pageBelowEntry(history.state);

const KEPT_ADDRESSES = 'addresses';

/**
 * The last URL that the navigator has written for each history entry. While a layer is open, the
 * navigator changes only the URL of the layers' entry. When the guest goes back, the page's own
 * entry gets the new URL from this map. `sessionStorage` keeps the map when the page is reloaded.
 */
const addresses = new Map<unknown, string>(readAddresses());

function readAddresses(): [unknown, string][] {
  try {
    return JSON.parse(sessionStorage.getItem(KEPT_ADDRESSES) ?? '[]');
  } catch {
    return [];
  }
}

function noteAddress() {
  addresses.set(idOf(history.state), location.href);
  try {
    sessionStorage.setItem(KEPT_ADDRESSES, JSON.stringify([...addresses]));
  } catch {
    // If the browser blocks storage, the URLs are lost at the next reload.
  }
}

/** While a layer is open, the browser's back button and the Escape key close it. */
export function useBackControl(close: () => void, isOpen = true) {
  const goBack = useEffectEvent(close);
  useEffect(() => {
    if (!isOpen) return;
    const layer = () => goBack();
    layers.push(layer);
    enterLayers();
    return () => void layers.splice(layers.indexOf(layer), 1);
  }, [isOpen]);
}

/**
 * All layers of a page share one history entry. The entry remains when the layers close, and the
 * next layers use it again.
 */
function enterLayers() {
  if (pageBelow !== undefined) return;
  pageBelow = idOf(history.state);
  pushEntry({ ...history.state, isLayer: true }, '');
}

// The navigator uses the same history, but must not notice the layers' entry. So this code replaces
// the three functions that the navigator calls. `pushState` overwrites the layers' entry,
// `replaceState` keeps the entry's `isLayer` mark, and `go` skips the entry.
const pushEntry = history.pushState.bind(history);
const replaceEntry = history.replaceState.bind(history);
const moveBy = history.go.bind(history);
history.pushState = (...entry) => {
  if (pageBelow === undefined) pushEntry(...entry);
  else replaceEntry(...entry);
  pageBelow = undefined;
  noteAddress();
};
history.replaceState = (state, ...place) => {
  replaceEntry(pageBelow === undefined ? state : { ...state, isLayer: true }, ...place);
  noteAddress();
};
history.go = (steps = 0) => {
  moveBy(pageBelow !== undefined && steps < 0 ? steps - 1 : steps);
  pageBelow = undefined;
};

// If Escape closes a menu of the browser, the page gets only the `keyup` event. So a layer closes
// only if the page has also got the `keydown` event.
let isEscapeDown = false;
globalThis.addEventListener(
  'keydown',
  ({ key, isComposing }) => {
    if (key === 'Escape') isEscapeDown = !isComposing;
  },
  true,
);

// Escape closes only the topmost layer. Other listeners do not get the event, because otherwise one
// press would close several layers.
globalThis.addEventListener(
  'keyup',
  (event) => {
    if (event.key !== 'Escape' || layers.length === 0) return;
    event.stopImmediatePropagation();
    if (isEscapeDown) layers.at(-1)?.();
    isEscapeDown = false;
  },
  true,
);

// The navigator adds its own `popstate` listener at the first render. This listener is added
// earlier, so that it can stop the event.
globalThis.addEventListener('popstate', (event) => {
  replaceEntry(event.state, '', addresses.get(idOf(event.state)));
  const left = pageBelow;
  pageBelow = pageBelowEntry(event.state);
  if (pageBelow === undefined && left !== idOf(event.state)) return;
  // The page has not changed, so the navigator must not react.
  event.stopImmediatePropagation();
  if (pageBelow !== undefined) return;
  const closeTop = layers.at(-1);
  if (!closeTop) {
    // No layer is open, so the guest wants to leave the page.
    moveBy(-1);
    return;
  }
  closeTop();
  // If a layer is still open, go forward to the layers' entry again. Do not add a new entry,
  // because Safari's back button skips entries that were added without a press. Safari would then
  // also skip the page.
  setTimeout(() => {
    if (layers.length > 0 && pageBelow === undefined) moveBy(1);
  });
});
