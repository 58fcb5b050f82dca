import { useEffect, useRef } from 'react';

/** Gives an input the focus a moment after it is shown, when the page has come to rest. */
export function useAutoFocus<Input extends { focus(): void }>(delay = 100) {
  const input = useRef<Input>(null);

  useEffect(() => {
    const timer = setTimeout(() => input.current?.focus(), delay);
    return () => clearTimeout(timer);
  }, [delay]);

  return input;
}
