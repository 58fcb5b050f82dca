import { useEffect } from 'react';
import { selectIsLoggedIn } from '#/state/profile/selectors';
import { selectLastSearchedData } from '#/state/search/selectors';
import { useAppSelector } from '#/state/store/hooks';
import { navigationInfo } from './navigationRef';
import { NavigationService } from './NavigationService';
import { SCREENS, TABS } from './routes';

const changingPages: (string | undefined)[] = [
  SCREENS.SRP,
  SCREENS.PDP,
  SCREENS.OFFERS_SRP,
  TABS.PROFILE,
];

/**
 * Some addresses tell the stay, or that somebody is signed in, and the navigator writes them only when
 * a page changes.
 */
export function AddressOfPage() {
  const search = useAppSelector(selectLastSearchedData);
  const isLoggedIn = useAppSelector(selectIsLoggedIn);
  useEffect(() => {
    if (changingPages.includes(navigationInfo.currentRouteName)) NavigationService.setParams({});
  }, [search, isLoggedIn]);
  return null;
}
