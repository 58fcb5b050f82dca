/**
 * Moves the focus to an element. An element that is just appearing cannot take the focus yet, so
 * this function tries again in the next frames.
 */
export function giveFocus(target: Pick<HTMLElement, 'focus'> | null, attempts = 10) {
  target?.focus();
  if (target === document.activeElement || attempts === 0) return;
  requestAnimationFrame(() => giveFocus(target, attempts - 1));
}
