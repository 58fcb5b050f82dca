import { useLayoutEffect, useState } from 'react';

/**
 * Functions that open the dialogs, in order. The first dialog is open or still closing, the others
 * wait.
 */
const queue: (() => void)[] = [];

/** In milliseconds. iOS takes 500, the rest is a margin. */
const SLIDING_AWAY = 700;

/**
 * True when this dialog may open. iOS ignores a window that opens while another one is open or
 * still closing, so dialogs wait for each other.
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
