import { useRef } from 'react';
import { isMutuallyExclusiveClick } from '../../utils/taps';

/**
 * Deletes one receipt for two quick taps: the second one meets the receipt that has moved to the
 * place of the first.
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
