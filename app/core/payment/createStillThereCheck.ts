import { getKeyOnShow } from '../navigation/navigationRef';
import { createOtherPaymentCheck } from './doubts';

/**
 * Tells later whether the guest may still go on with what they have pressed now: on the same page, and
 * without another payment that has begun since in another tab.
 */
export function createStillThereCheck() {
  const key = getKeyOnShow();
  const hasOtherBegun = createOtherPaymentCheck();
  return () => getKeyOnShow() === key && !hasOtherBegun();
}
