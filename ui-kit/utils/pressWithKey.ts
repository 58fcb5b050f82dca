import { type KeyboardEvent } from 'react';

/**
 * By itself the browser presses buttons only. Guests expect Enter to open links too, and the space
 * bar to press boxes, marks and tabs.
 */
export function pressWithKey(event: KeyboardEvent<HTMLElement>) {
  const { key, repeat, target, currentTarget } = event;
  if (target !== currentTarget || currentTarget.matches('button, a')) return;
  const isLink = currentTarget.matches('[role=link]');
  if (key !== 'Enter' && (key !== ' ' || isLink)) return;
  // Else the browser also presses a button around this one, or scrolls.
  event.preventDefault();
  if (!repeat && (isLink || key === ' ')) currentTarget.click();
}
