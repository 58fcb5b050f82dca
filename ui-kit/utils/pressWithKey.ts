import { type KeyboardEvent } from 'react';

/**
 * Browsers press only real buttons by key. This makes Enter press every control, and Space every
 * control but links. Use it as `onKeyDownCapture`: React Native's own handler runs later and would
 * call `onPress` with a key event, which has no position.
 */
export function pressWithKey(event: KeyboardEvent<HTMLElement>) {
  const { key, repeat, target, currentTarget } = event;
  if (target !== currentTarget || currentTarget.matches('button, a')) return;
  if (key !== 'Enter' && (key !== ' ' || currentTarget.matches('[role=link]'))) return;
  // Otherwise the browser would also press a button around this control, or scroll.
  event.preventDefault();
  event.stopPropagation();
  if (!repeat) currentTarget.click();
}
