/**
 * Focuses an element without scrolling the page. Returns true if the element has the focus
 * afterwards.
 */
export function tryFocus(element: Element | null) {
  if (element instanceof HTMLElement) element.focus({ preventScroll: true });
  return document.activeElement === element;
}
