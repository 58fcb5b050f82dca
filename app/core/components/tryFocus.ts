/** Tries to give an element of the browser the focus, without moving the page. */
export function tryFocus(element: Element | null) {
  if (element instanceof HTMLElement) element.focus({ preventScroll: true });
  return document.activeElement === element;
}
