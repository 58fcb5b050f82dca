/**
 * Focuses an element without scrolling the page. Returns whether the element has the focus then.
 */
export function tryFocus(element: Element | null) {
  if (element instanceof HTMLElement) element.focus({ preventScroll: true });
  return document.activeElement === element;
}
