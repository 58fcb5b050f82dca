import { useEffect } from 'react';
import { selectLastSearchedData } from '#/state/search/selectors';
import { useAppSelector } from '#/state/store/hooks';
import { navigationInfo } from './navigationRef';
import { NavigationService } from './NavigationService';
import { SCREENS } from './routes';

const searchPages: (string | undefined)[] = [SCREENS.SRP, SCREENS.PDP, SCREENS.OFFERS_SRP];

/** The address of a page tells its stay, and the navigator writes it only when a page changes. */
export function AddressOfSearch() {
  const search = useAppSelector(selectLastSearchedData);
  useEffect(() => {
    if (searchPages.includes(navigationInfo.currentRouteName)) NavigationService.setParams({});
  }, [search]);
  return null;
}
