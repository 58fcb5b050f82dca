/** What is only just appearing takes no focus yet, so it gets it with the next pictures. */
export function giveFocus(target: Pick<HTMLElement, 'focus'> | null, attempts = 10) {
  target?.focus();
  if (target === document.activeElement || attempts === 0) return;
  requestAnimationFrame(() => giveFocus(target, attempts - 1));
}
