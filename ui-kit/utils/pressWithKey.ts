import { type KeyboardEvent } from 'react';

/**
 * In browsers a key presses only real buttons and links. With this function Enter presses every
 * control, and Space presses every control that is not a link. Use it as `onKeyDownCapture`,
 * because React Native's own handler runs later. That handler would call `onPress` with a key
 * event, which has no position.
 */
export function pressWithKey(event: KeyboardEvent<HTMLElement>) {
  const { key, repeat, target, currentTarget } = event;
  if (target !== currentTarget || currentTarget.matches('button, a')) return;
  if (key !== 'Enter' && (key !== ' ' || currentTarget.matches('[role=link]'))) return;
  // Otherwise the browser would also scroll the page or press a button around this control.
  event.preventDefault();
  event.stopPropagation();
  if (!repeat) currentTarget.click();
}
