import { getKeyOnShow } from '../navigation/navigationRef';
import { createOtherPaymentCheck } from './doubts';

/**
 * Call this function when the guest presses a button. The returned function tells whether the guest
 * is still on that page and has started no other payment since.
 */
export function createStillThereCheck() {
  const key = getKeyOnShow();
  const hasOtherBegun = createOtherPaymentCheck();
  return () => getKeyOnShow() === key && !hasOtherBegun();
}
