import { getKeyOnShow } from '../navigation/navigationRef';
import { watchAttempts } from './doubts';

/**
 * Tells later whether the guest may still go on with what they have pressed now: on the same page, and
 * without another payment that has begun since in another tab.
 */
export function rememberPress() {
  const key = getKeyOnShow();
  const hasOtherBegun = watchAttempts();
  return () => getKeyOnShow() === key && !hasOtherBegun();
}
