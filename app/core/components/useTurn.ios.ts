import { useLayoutEffect, useState } from 'react';

/**
 * Functions that open the dialogs, in the order in which the dialogs asked for it. The first dialog
 * is open or still closing, so the other dialogs wait.
 */
const queue: (() => void)[] = [];

/**
 * How long a window needs to slide away, in milliseconds. iOS needs 500, and the rest is a reserve.
 */
const SLIDING_AWAY = 700;

/**
 * True when this dialog may open. iOS ignores a window that opens while another window is open or
 * still closing. So dialogs wait for each other.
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
