import { getKeyOnShow } from '../navigation/navigationRef';
import { createOtherPaymentCheck } from './doubts';

/**
 * Call it when the guest presses a button. The returned function tells whether they are still on
 * that page and have started no other payment since.
 */
export function createStillThereCheck() {
  const key = getKeyOnShow();
  const hasOtherBegun = createOtherPaymentCheck();
  return () => getKeyOnShow() === key && !hasOtherBegun();
}
