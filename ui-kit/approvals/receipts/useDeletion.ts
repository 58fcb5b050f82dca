import { useRef } from 'react';
import { isMutuallyExclusiveClick } from '../../utils/taps';

/**
 * Deletes only one receipt for two quick taps: the second tap would hit the next receipt, which has
 * moved into the place of the deleted one.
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
