import { type KeyboardEvent } from 'react';

/**
 * By itself the browser presses buttons only. Guests expect Enter to press all else too, and the
 * space bar to press boxes, marks and tabs. It takes the key on its way down (`onKeyDownCapture`):
 * the area itself would hand it to whoever waits for a press, and that has a place on the page.
 */
export function pressWithKey(event: KeyboardEvent<HTMLElement>) {
  const { key, repeat, target, currentTarget } = event;
  if (target !== currentTarget || currentTarget.matches('button, a')) return;
  if (key !== 'Enter' && (key !== ' ' || currentTarget.matches('[role=link]'))) return;
  // Else the browser also presses a button around this one, or scrolls.
  event.preventDefault();
  event.stopPropagation();
  if (!repeat) currentTarget.click();
}
