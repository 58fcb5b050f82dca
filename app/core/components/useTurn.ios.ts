import { useLayoutEffect, useState } from 'react';

/** How dialogs open, in their turn. The first one is open, or still slides away. */
const queue: (() => void)[] = [];

/** In milliseconds, with a margin: the system takes 500. */
const SLIDING_AWAY = 700;

/**
 * Whether a dialog that wants to be open may be. iOS never presents a window that opens while another
 * is open or still slides away, so they take turns.
 */
export function useTurn(isWanted: boolean) {
  const [hasTurn, setHasTurn] = useState(false);

  useLayoutEffect(() => {
    if (!isWanted) return;
    const open = () => setHasTurn(true);
    queue.push(open);
    if (queue[0] === open) open();
    return () => {
      setHasTurn(false);
      if (queue[0] !== open) {
        queue.splice(queue.indexOf(open), 1);
        return;
      }
      setTimeout(() => {
        queue.shift();
        queue[0]?.();
      }, SLIDING_AWAY);
    };
  }, [isWanted]);

  return isWanted && hasTurn;
}
