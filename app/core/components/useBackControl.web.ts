import { useEffect, useEffectEvent } from 'react';

/** How the open layers close, the one on top last. */
const layers: (() => void)[] = [];

/** While a layer lies over the page, the browser's back button closes the layer. */
export function useBackControl(close: () => void, isOpen = true) {
  const goBack = useEffectEvent(close);
  useEffect(() => {
    if (!isOpen) return;
    const layer = () => goBack();
    layers.push(layer);
    return () => void layers.splice(layers.indexOf(layer), 1);
  }, [isOpen]);
}

// Not every browser knows this interface, and none lets a page that nobody has touched keep its
// guest. There the page changes, and its layers close with it.
globalThis.navigation?.addEventListener('navigate', (event) => {
  const { navigationType, cancelable, userInitiated } = event;
  const closeTop = layers.at(-1);
  if (!closeTop || navigationType !== 'traverse' || !userInitiated || !cancelable) return;
  event.preventDefault();
  closeTop();
});
