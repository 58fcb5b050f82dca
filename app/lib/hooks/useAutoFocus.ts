import { useEffect, useRef } from 'react';

/** Focuses an input shortly after it mounts, when the transition of the page has ended. */
export function useAutoFocus<Input extends { focus(): void }>(delay = 100) {
  const input = useRef<Input>(null);

  useEffect(() => {
    const timer = setTimeout(() => input.current?.focus(), delay);
    return () => clearTimeout(timer);
  }, [delay]);

  return input;
}
