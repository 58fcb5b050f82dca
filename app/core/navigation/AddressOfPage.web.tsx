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
 * Writes the page's URL again when the search changes or the guest signs in or out, because some
 * URLs depend on them. The navigator itself writes the URL only when a page changes.
 * `setParams({})` makes the navigator write it again.
 */
export function AddressOfPage() {
  const search = useAppSelector(selectLastSearchedData);
  const isLoggedIn = useAppSelector(selectIsLoggedIn);
  useEffect(() => {
    if (changingPages.includes(navigationInfo.currentRouteName)) NavigationService.setParams({});
  }, [search, isLoggedIn]);
  return null;
}
