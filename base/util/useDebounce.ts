import { useRef } from 'react';

/** Runs only the last of the actions that follow each other within the delay. */
export function useDebounce() {
  const pending = useRef<ReturnType<typeof setTimeout>>(undefined);

  return (action: () => void, delay = 250) => {
    clearTimeout(pending.current);
    pending.current = setTimeout(action, delay);
  };
}
