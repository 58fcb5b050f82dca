import { useEffect, useRef } from 'react';

/** Focuses an input shortly after it appears, when the page has stopped moving. */
export function useAutoFocus<Input extends { focus(): void }>(delay = 100) {
  const input = useRef<Input>(null);

  useEffect(() => {
    const timer = setTimeout(() => input.current?.focus(), delay);
    return () => clearTimeout(timer);
  }, [delay]);

  return input;
}
