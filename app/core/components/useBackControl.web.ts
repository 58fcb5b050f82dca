import { useEffect, useEffectEvent } from 'react';

/** How the open layers close, the one on top last. */
const layers: (() => void)[] = [];

interface EntryState {
  id?: unknown;
  isLayer?: boolean;
}

const { history } = globalThis;
const idOf = (state: EntryState | null) => state?.id ?? 'first';
const pageBelowEntry = (state: EntryState | null) => (state?.isLayer ? idOf(state) : undefined);

/**
 * The page whose layers have the newest entry of the browser's history, while it stands there. After
 * a reload the layers are gone, and their entry is not.
 */
let pageBelow = pageBelowEntry(history.state);

const KEPT_ADDRESSES = 'addresses';

/**
 * Where each entry leads, as the navigator last wrote it. While layers are open it changes their entry
 * alone, and that of the page below still tells the old search. A reload may lie between the two.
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
    // A browser that keeps nothing knows them until the next reload.
  }
}

/** While a layer lies over the page, the browser's back button and the Escape key close the layer. */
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

/** All layers of a page share one entry. It stays behind when they close: the next ones use it. */
function enterLayers() {
  if (pageBelow !== undefined) return;
  pageBelow = idOf(history.state);
  pushEntry({ ...history.state, isLayer: true }, '');
}

// The navigator moves by the same history and reckons with its own entries alone. So the calls that it
// takes are replaced here, for the whole page: a new page takes the place of the layers' entry, a changed
// one leaves it marked, and the way back passes over it.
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

// Of a key that closes something of the browser's own, such as a menu, the page hears the release alone.
let isEscapeDown = false;
globalThis.addEventListener(
  'keydown',
  ({ key, isComposing }) => {
    if (key === 'Escape') isEscapeDown = !isComposing;
  },
  true,
);

// The layer on top hears of the key alone, or one press would close several.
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

// Ahead of the navigator's own listener, which comes with the first drawing.
globalThis.addEventListener('popstate', (event) => {
  replaceEntry(event.state, '', addresses.get(idOf(event.state)));
  const left = pageBelow;
  pageBelow = pageBelowEntry(event.state);
  if (pageBelow === undefined && left !== idOf(event.state)) return;
  // The page has not changed, so the navigator need not hear of it.
  event.stopImmediatePropagation();
  if (pageBelow !== undefined) return;
  const closeTop = layers.at(-1);
  if (!closeTop) {
    // The layers had closed before, and the guest wants to leave their page.
    moveBy(-1);
    return;
  }
  closeTop();
  // Layers below the closed one, or one that lets nobody leave, go back to their entry. Safari would pass
  // over a new one, which nobody has pressed for, and over the page with it.
  setTimeout(() => {
    if (layers.length > 0 && pageBelow === undefined) moveBy(1);
  });
});
