import { useRef } from 'react';
import { isMutuallyExclusiveClick } from '../../utils/taps';

/**
 * Returns a function that deletes a receipt. The function ignores the second of two quick taps.
 * This tap would delete the next receipt, because that receipt has moved under the user's finger.
 */
export function useDeletion(count: number, onPressDelete?: (place: number) => void) {
  const countAtLastTap = useRef(count);
  return (place: number) => {
    const isQuickTap = !isMutuallyExclusiveClick();
    if (isQuickTap && count < countAtLastTap.current) return;
    countAtLastTap.current = count;
    onPressDelete?.(place);
  };
}
