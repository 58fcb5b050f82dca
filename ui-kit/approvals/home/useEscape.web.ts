import { useEffect, useEffectEvent } from 'react';

/**
 * Calls `onEscape` when the user presses Escape. The hook listens on the whole page, because a menu
 * can be open without having the focus.
 */
export function useEscape(onEscape: () => void) {
  const press = useEffectEvent(({ key }: KeyboardEvent) => {
    if (key === 'Escape') onEscape();
  });
  useEffect(() => {
    document.addEventListener('keydown', press);
    return () => document.removeEventListener('keydown', press);
  }, []);
}
