import { useEffect, useEffectEvent } from 'react';

/** For menus that can be open without having the focus, so the whole page listens to the key. */
export function useEscape(onEscape: () => void) {
  const press = useEffectEvent(({ key }: KeyboardEvent) => {
    if (key === 'Escape') onEscape();
  });
  useEffect(() => {
    document.addEventListener('keydown', press);
    return () => document.removeEventListener('keydown', press);
  }, []);
}
