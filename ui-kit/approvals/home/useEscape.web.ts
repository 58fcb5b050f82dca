import { useEffect, useEffectEvent } from 'react';

/** For what is open without holding the focus, so that the key has to be heard everywhere. */
export function useEscape(onEscape: () => void) {
  const press = useEffectEvent(({ key }: KeyboardEvent) => {
    if (key === 'Escape') onEscape();
  });
  useEffect(() => {
    document.addEventListener('keydown', press);
    return () => document.removeEventListener('keydown', press);
  }, []);
}
