import { navigationRef } from './navigationRef';
import { isUpgradeDemanded } from './NavigationService';

const keyOnShow = () => navigationRef.current?.getCurrentRoute()?.key;

/** Tells later whether the guest is still on the page that is on show now, and may go on there. */
export function rememberPage() {
  const key = keyOnShow();
  return () => keyOnShow() === key && !isUpgradeDemanded();
}
