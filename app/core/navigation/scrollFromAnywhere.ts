const SCROLL_KEYS = [' ', 'PageDown', 'PageUp', 'ArrowDown', 'ArrowUp', 'End', 'Home'];
const LAYERS = 'dialog, [aria-modal], [role=region]';

/**
 * Keys such as Page Down scroll only an element that contains the focus. But in a new page or
 * dialog the focus is on the page or dialog itself, or on a button above the list. So first move
 * the focus to the element that scrolls. The browser then scrolls it.
 */
export function scrollFromAnywhere() {
  window.addEventListener('keydown', (event) => {
    const { key, defaultPrevented, altKey, ctrlKey, metaKey } = event;
    if (!SCROLL_KEYS.includes(key) || defaultPrevented || altKey || ctrlKey || metaKey) return;
    const focused = document.activeElement as HTMLElement;
    const isControl = focused.tabIndex >= 0;
    if (focused.matches('input, textarea, select') || (isControl && key === ' ')) return;
    if (!hasScroller(focused)) focusScroller();
  });
  // In a large window the app is in an iframe. The page around it sends its wheel events here.
  window.addEventListener('wheel', ({ target, deltaY }) => {
    if (target === window) findScroller()?.scrollBy(0, deltaY);
  });
}

function focusScroller() {
  const scroller = findScroller();
  if (!scroller) return;
  scroller.tabIndex = -1;
  scroller.style.outline = 'none';
  // Stop this one `focusin` event. Otherwise a list of choices would move the focus to the selected
  // choice, and the next Space would press that choice.
  const keepFocus = (event: FocusEvent) => event.stopImmediatePropagation();
  window.addEventListener('focusin', keepFocus, { capture: true, once: true });
  scroller.focus({ preventScroll: true });
}

function hasScroller(element: Element | null): boolean {
  return !!element && (scrolls(element) || hasScroller(element.parentElement));
}

/** Returns the largest scrolling element of the page or dialog that has the focus. */
function findScroller() {
  const layer = document.activeElement?.closest(LAYERS) ?? document;
  const scrollers = [...layer.querySelectorAll<HTMLElement>('*')].filter(scrolls);
  const sizeOf = ({ clientWidth, clientHeight }: HTMLElement) => clientWidth * clientHeight;
  return scrollers.sort((one, other) => sizeOf(other) - sizeOf(one))[0];
}

const scrolls = (element: Element) =>
  element.scrollHeight > element.clientHeight &&
  /auto|scroll/.test(getComputedStyle(element).overflowY) &&
  // Ignore the other tabs, which stay mounted behind the selected tab.
  !element.closest('[inert]');
