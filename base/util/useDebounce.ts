import { useRef } from 'react';

/** If several actions follow each other within the delay, runs only the last one. */
export function useDebounce() {
  const pending = useRef<ReturnType<typeof setTimeout>>(undefined);

  return (action: () => void, delay = 250) => {
    clearTimeout(pending.current);
    pending.current = setTimeout(action, delay);
  };
}
