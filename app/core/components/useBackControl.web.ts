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
 * The id of the page below the open layers, or undefined while their history entry is not the
 * current one. After a reload the layers are gone but their entry remains.
 */
let pageBelow = pageBelowEntry(history.state);

const KEPT_ADDRESSES = 'addresses';

/**
 * The URL of each history entry, as the navigator last wrote it. While a layer is open the
 * navigator updates only the layer's entry, so the page's own entry gets its new URL from here when
 * the guest goes back. Also kept across reloads.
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
 * All layers of a page share one history entry. It remains when they close, and the next ones use
 * it again.
 */
function enterLayers() {
  if (pageBelow !== undefined) return;
  pageBelow = idOf(history.state);
  pushEntry({ ...history.state, isLayer: true }, '');
}

// The navigator uses the same history, but must not notice the layers' entry. So replace the three
// functions that it calls: `pushState` overwrites this entry, `replaceState` keeps its `isLayer`
// mark, and `go` skips it.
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

// If Escape closes something of the browser's, such as a menu, the page gets only `keyup`. So react
// only after a `keydown`.
let isEscapeDown = false;
globalThis.addEventListener(
  'keydown',
  ({ key, isComposing }) => {
    if (key === 'Escape') isEscapeDown = !isComposing;
  },
  true,
);

// Only the topmost layer gets the key, or one press would close several.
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

// Added before the navigator's own listener (at the first render), so that this one can stop the
// event.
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
    // The layers are closed already, so the guest wants to leave the page.
    moveBy(-1);
    return;
  }
  closeTop();
  // If a layer is still open, go forward to the layers' entry again. Do not add a new entry:
  // Safari's back button skips entries that were added without a press, and would also skip
  // the page.
  setTimeout(() => {
    if (layers.length > 0 && pageBelow === undefined) moveBy(1);
  });
});
