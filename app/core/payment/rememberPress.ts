import { navigationRef } from '../navigation/navigationRef';
import { isUpgradeDemanded } from '../navigation/NavigationService';
import { watchDoubts } from './doubts';

const keyOnShow = () => navigationRef.current?.getCurrentRoute()?.key;

/**
 * Tells later whether the guest may still go on with what they have pressed now: on the same page, and
 * without another payment that has begun since in another tab.
 */
export function rememberPress() {
  const key = keyOnShow();
  const isDoubtful = watchDoubts();
  return () => keyOnShow() === key && !isUpgradeDemanded() && !isDoubtful();
}
